/*
 * Draws a head and shoulders inside a circle, as lines. Props from the caller override the box and
 * the lines.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const AccountCircleLineIcon = (props: IconProps) => (
  <LineIcon
    box={[24, 25]}
    lines="M3.25 12.5a8.75 8.75 0 1 0 17.5 0a8.75 8.75 0 1 0 -17.5 0ZM9 10a3 3 0 1 0 6 0a3 3 0 1 0 -6 0ZM6.4 19.2c1-2.4 3.1-3.7 5.6-3.7s4.6 1.3 5.6 3.7"
    {...props}
  />
);
