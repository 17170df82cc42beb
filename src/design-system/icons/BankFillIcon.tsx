/*
 * Draws a solid bank front with a gabled roof, three columns and a base slab.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

/**
 * The five closed contours are stacked with gaps between them (roof down to y = 11, columns 12.5
 * to 17.5, base from 19), so none overlaps another.
 */
export const BankFillIcon = (props: IconProps) => (
  <SolidIcon
    shape="M11.3 3.2a1.25 1.25 0 0 1 1.4 0l8.2 5.5a.8.8 0 0 1 .35.65v.9a.75.75 0 0 1-.75.75h-17a.75.75 0 0 1-.75-.75v-.9a.8.8 0 0 1 .35-.65ZM5.25 12.5h2a.5 .5 0 0 1 .5 .5v4a.5 .5 0 0 1 -.5 .5h-2a.5 .5 0 0 1 -.5 -.5v-4a.5 .5 0 0 1 .5 -.5ZM11 12.5h2a.5 .5 0 0 1 .5 .5v4a.5 .5 0 0 1 -.5 .5h-2a.5 .5 0 0 1 -.5 -.5v-4a.5 .5 0 0 1 .5 -.5ZM16.75 12.5h2a.5 .5 0 0 1 .5 .5v4a.5 .5 0 0 1 -.5 .5h-2a.5 .5 0 0 1 -.5 -.5v-4a.5 .5 0 0 1 .5 -.5ZM3.5 19h17a.75 .75 0 0 1 .75 .75v.5a.75 .75 0 0 1 -.75 .75h-17a.75 .75 0 0 1 -.75 -.75v-.5a.75 .75 0 0 1 .75 -.75Z"
    {...props}
  />
);
