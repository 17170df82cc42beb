/*
 * Draws two rows, each with a short line on the left and a tick on the right.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ChecklistRTLIcon = (props: IconProps) => (
  <LineIcon
    lines="M3.5 7.75h7M3.5 16.25h7M14 7.75l2.25 2.25 4.25-4.5M14 16.25l2.25 2.25 4.25-4.5"
    {...props}
  />
);
