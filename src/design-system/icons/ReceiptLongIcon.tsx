/*
 * Draws a receipt with a zigzag lower edge and two lines of text.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ReceiptLongIcon = (props: IconProps) => (
  <LineIcon
    lines="M5.5 3.5h13v17l-2.17-1.5-2.16 1.5L12 19l-2.17 1.5L7.67 19 5.5 20.5ZM9 8h6M9 12h6"
    {...props}
  />
);
