/*
 * Draws a closed shield outline and an open tick inside it as one stroked path.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ShieldCheckLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M12 3.25l7.5 2.5v5.5c0 4.5-2.9 7.9-7.5 9.5-4.6-1.6-7.5-5-7.5-9.5v-5.5ZM8.5 11.75l2.5 2.5 4.5-4.75"
    {...props}
  />
);
