/*
 * Draws a framed sign through HubIcon; a caller's colour changes the frame, while the accent keeps
 * the colour of the brand.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { HubIcon } from './HubIcon';

export const AlgoApisIcon = (props: IconProps) => (
  <HubIcon
    lines="M4.5 3h11a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-11a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2Z"
    accent="M2.75 10.5h2.75M8.75 7.75v5.5H8a2.75 2.75 0 0 1 0-5.5ZM8.75 9.25h1.5M8.75 11.75h1.5M11.75 7.75H12a2.75 2.75 0 0 1 0 5.5h-.25ZM14.75 10.5h2.5"
    {...props}
  />
);
