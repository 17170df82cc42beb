/*
 * Draws a solid rounded panel with a rising zigzag inside it. The zigzag is a closed band about
 * 1.5 units thick, not a stroke.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

export const FundsFillIcon = (props: IconProps) => (
  <SolidIcon
    shape="M5.5 3.75h13a2.75 2.75 0 0 1 2.75 2.75v11a2.75 2.75 0 0 1 -2.75 2.75h-13a2.75 2.75 0 0 1 -2.75 -2.75v-11a2.75 2.75 0 0 1 2.75 -2.75ZM6.45 13.99L9.7 10.49A.75 .75 0 0 1 10.73 10.42L13.17 12.46L16.44 8.75A.75 .75 0 0 1 17.56 9.75L13.81 14A.75 .75 0 0 1 12.77 14.08L10.32 12.03L7.55 15.01A.75 .75 0 0 1 6.45 13.99Z"
    {...props}
  />
);
