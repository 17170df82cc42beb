/*
 * Draws a pie in outline with its upper right quarter set apart.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const PieChartLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M10.75 5.25a7.75 7.75 0 1 0 8 8h-8ZM14.25 3.5a6.25 6.25 0 0 1 6.25 6.25h-6.25Z"
    {...props}
  />
);
