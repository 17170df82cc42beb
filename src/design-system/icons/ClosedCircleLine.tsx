/*
 * Draws an X inside an outlined circle, 20 points square unless the caller overrides it.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ClosedCircleLine = (props: IconProps) => (
  <LineIcon
    lines="M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0ZM9 9l6 6M15 9l-6 6"
    width={20}
    height={20}
    {...props}
  />
);
