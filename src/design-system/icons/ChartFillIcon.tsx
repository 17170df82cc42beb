/*
 * Draws three solid rounded bars standing on a shared baseline.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

/**
 * The bars all end at y = 21 and start at 10.75, 3 and 7.25, which makes the middle one tallest.
 */
export const ChartFillIcon = (props: IconProps) => (
  <SolidIcon
    shape="M4.5 10.75h2.5a1.5 1.5 0 0 1 1.5 1.5v7.25a1.5 1.5 0 0 1 -1.5 1.5h-2.5a1.5 1.5 0 0 1 -1.5 -1.5v-7.25a1.5 1.5 0 0 1 1.5 -1.5ZM10.75 3h2.5a1.5 1.5 0 0 1 1.5 1.5v15a1.5 1.5 0 0 1 -1.5 1.5h-2.5a1.5 1.5 0 0 1 -1.5 -1.5v-15a1.5 1.5 0 0 1 1.5 -1.5ZM17 7.25h2.5a1.5 1.5 0 0 1 1.5 1.5v10.75a1.5 1.5 0 0 1 -1.5 1.5h-2.5a1.5 1.5 0 0 1 -1.5 -1.5v-10.75a1.5 1.5 0 0 1 1.5 -1.5Z"
    {...props}
  />
);
