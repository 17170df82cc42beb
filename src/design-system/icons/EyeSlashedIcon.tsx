/*
 * Draws a struck-out eye: its outline and iris are broken into arcs that leave room for the
 * diagonal stroke.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const EyeSlashedIcon = (props: IconProps) => (
  <LineIcon
    box={[20, 21]}
    lines="M7.6 5.3a9 9 0 0 1 2.4-.3c3.75 0 6.75 2.25 8.5 5.5a10 10 0 0 1-2.3 2.9M13.2 15.4c-1 .4-2.1.6-3.2.6-3.75 0-6.75-2.25-8.5-5.5a10.3 10.3 0 0 1 3.3-3.75M8.1 8.85a2.5 2.5 0 0 0 3.55 3.55M3 3.5l14 14"
    {...props}
  />
);
