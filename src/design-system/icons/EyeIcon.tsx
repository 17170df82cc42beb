/*
 * Draws an open eye in outline, the iris centred at (10, 10.5), the middle of its box.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const EyeIcon = (props: IconProps) => (
  <LineIcon
    box={[20, 21]}
    lines="M1.5 10.5C3.25 7.25 6.25 5 10 5s6.75 2.25 8.5 5.5C16.75 13.75 13.75 16 10 16s-6.75-2.25-8.5-5.5ZM7.5 10.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0Z"
    {...props}
  />
);
