/*
 * Draws a speech bubble with two stars through HubIcon. The small star is filled in the colour of
 * the lines, the large one outlined in the brand's.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { HubIcon } from './HubIcon';

export const AlgoWendrixIcon = (props: IconProps) => (
  <HubIcon
    lines="M8.75 3.5H15A2.5 2.5 0 0 1 17.5 6v7a2.5 2.5 0 0 1-2.5 2.5h-2.25L10 18.25 7.25 15.5H5A2.5 2.5 0 0 1 2.5 13V9"
    solid="M4.5 2.25c.3 1.6.85 2.15 2.5 2.5-1.65.35-2.2.9-2.5 2.5-.3-1.6-.85-2.15-2.5-2.5 1.65-.35 2.2-.9 2.5-2.5Z"
    accent="M10.75 6.25c.45 2.2 1.2 2.95 3.5 3.5-2.3.55-3.05 1.3-3.5 3.5-.45-2.2-1.2-2.95-3.5-3.5 2.3-.55 3.05-1.3 3.5-3.5Z"
    {...props}
  />
);
