/*
 * Draws a waste bin in outline: a lid line with a handle, the body and two vertical slots.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const DeleteBinLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M3.75 6.75h16.5M9 6.75v-2a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2M5.75 6.75v12a1.5 1.5 0 0 0 1.5 1.5h9.5a1.5 1.5 0 0 0 1.5-1.5v-12M10 10.75v5.5M14 10.75v5.5"
    {...props}
  />
);
