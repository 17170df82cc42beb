/*
 * Draws a dollar sign at the upper left and a tick at the lower right, both stroked.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const PriceCheckIcon = (props: IconProps) => (
  <LineIcon
    lines="M10.6 6.75c-.3-.8-1.2-1.3-2.6-1.3-1.55 0-2.6.65-2.6 1.7 0 2.4 5.3 1.1 5.3 3.6 0 1.1-1.1 1.75-2.7 1.75-1.45 0-2.4-.5-2.75-1.4M8 3.95v1.5M8 12.5v1.5M11.5 17.25l3 3 6-6.25"
    {...props}
  />
);
