/*
 * Draws a solid house whose doorway is a notch in the single outline, so it needs no inner
 * contour.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

export const HomeFillIcon = (props: IconProps) => (
  <SolidIcon
    shape="M11.53 3.17a.75.75 0 0 1 .94 0l8 6.5a.75.75 0 0 1 .28.58v8.5a2.25 2.25 0 0 1-2.25 2.25H15.5v-6a1.25 1.25 0 0 0-1.25-1.25h-4.5A1.25 1.25 0 0 0 8.5 15v6h-3a2.25 2.25 0 0 1-2.25-2.25v-8.5a.75.75 0 0 1 .28-.58Z"
    {...props}
  />
);
