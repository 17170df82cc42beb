/*
 * Draws three bars of different heights in a rounded square; props from the caller win.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const AnalyticsIcon = (props: IconProps) => (
  <LineIcon
    lines="M5.75 3.75h12.5a2 2 0 0 1 2 2v12.5a2 2 0 0 1 -2 2h-12.5a2 2 0 0 1 -2 -2v-12.5a2 2 0 0 1 2 -2ZM8 12.5v4M12 7.5v9M16 10.5v6"
    {...props}
  />
);
