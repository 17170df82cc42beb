/*
 * Draws a list whose first two rows have a dot and a line, and whose third is three dots.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ListIndefiniteIcon = (props: IconProps) => (
  <LineIcon
    lines="M8.5 6h12M8.5 12h12"
    solid="M3.5 6a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM3.5 12a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM3.5 18a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM8.25 18a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM13 18a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z"
    {...props}
  />
);
