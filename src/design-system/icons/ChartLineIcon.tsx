/*
 * Draws three outlined rounded bars that share a baseline at y = 20.25 and start at different
 * heights, the middle one highest.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ChartLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M4.75 11.5h2a1 1 0 0 1 1 1v6.75a1 1 0 0 1 -1 1h-2a1 1 0 0 1 -1 -1v-6.75a1 1 0 0 1 1 -1ZM11 3.75h2a1 1 0 0 1 1 1v14.5a1 1 0 0 1 -1 1h-2a1 1 0 0 1 -1 -1v-14.5a1 1 0 0 1 1 -1ZM17.25 8h2a1 1 0 0 1 1 1v10.25a1 1 0 0 1 -1 1h-2a1 1 0 0 1 -1 -1v-10.25a1 1 0 0 1 1 -1Z"
    {...props}
  />
);
