/*
 * Draws two opposed arrows with half heads inside an outlined circle, the upper one pointing
 * right.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ExchangeLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0ZM8 10.25h7.75L13.25 7.75M16 13.75H8.25l2.5 2.5"
    {...props}
  />
);
