/*
 * Draws a dollar sign inside an outlined circle, its vertical bar shown only as stubs above and
 * below the S.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const MonetizationOnIcon = (props: IconProps) => (
  <LineIcon
    lines="M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0ZM14.6 10c-.3-.8-1.2-1.3-2.6-1.3-1.55 0-2.6.65-2.6 1.7 0 2.4 5.3 1.1 5.3 3.6 0 1.1-1.1 1.75-2.7 1.75-1.45 0-2.4-.5-2.75-1.4M12 7.2v1.5M12 15.75v1.5"
    {...props}
  />
);
