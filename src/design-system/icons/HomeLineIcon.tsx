/*
 * Draws an outlined house with a doorway standing on its base line.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const HomeLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M4 10.25 12 3.75l8 6.5v8.5a1.5 1.5 0 0 1-1.5 1.5h-13a1.5 1.5 0 0 1-1.5-1.5ZM9.5 20.25v-5.5h5v5.5"
    {...props}
  />
);
