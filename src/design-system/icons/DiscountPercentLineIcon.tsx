/*
 * Draws a percent sign inside a scalloped badge.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

/**
 * The badge is eight arcs of radius 3.8 joined end to end. The slash is stroked, and the two dots
 * go in `solid`.
 */
export const DiscountPercentLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M15.06 4.61A3.8 3.8 0 0 1 19.39 8.94A3.8 3.8 0 0 1 19.39 15.06A3.8 3.8 0 0 1 15.06 19.39A3.8 3.8 0 0 1 8.94 19.39A3.8 3.8 0 0 1 4.61 15.06A3.8 3.8 0 0 1 4.61 8.94A3.8 3.8 0 0 1 8.94 4.61A3.8 3.8 0 0 1 15.06 4.61ZM9.25 14.75l5.5-5.5"
    solid="M8.35 9.5a1.15 1.15 0 1 0 2.3 0a1.15 1.15 0 1 0 -2.3 0ZM13.35 14.5a1.15 1.15 0 1 0 2.3 0a1.15 1.15 0 1 0 -2.3 0Z"
    {...props}
  />
);
