/*
 * Draws a laptop from the front: a rounded screen in outline above a wider base line.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const LaptopMacIcon = (props: IconProps) => (
  <LineIcon
    lines="M6.25 5h11.5a1.75 1.75 0 0 1 1.75 1.75v7.25a1.75 1.75 0 0 1 -1.75 1.75h-11.5a1.75 1.75 0 0 1 -1.75 -1.75v-7.25a1.75 1.75 0 0 1 1.75 -1.75ZM2.5 19h19"
    {...props}
  />
);
