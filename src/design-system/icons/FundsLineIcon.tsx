/*
 * Draws a rounded panel in outline with a rising zigzag line inside it.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const FundsLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M5.5 4.5h13a2 2 0 0 1 2 2v11a2 2 0 0 1 -2 2h-13a2 2 0 0 1 -2 -2v-11a2 2 0 0 1 2 -2ZM7 14.5l3.25-3.5 3 2.5L17 9.25"
    {...props}
  />
);
