/*
 * Draws an empty rounded square in outline, 16 units on each side.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const CheckboxBlankLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M6 4h12a2 2 0 0 1 2 2v12a2 2 0 0 1 -2 2h-12a2 2 0 0 1 -2 -2v-12a2 2 0 0 1 2 -2Z"
    {...props}
  />
);
