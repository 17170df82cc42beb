/*
 * Draws a curved arrow pointing right as one closed outline.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ShareLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M13.25 5l7.25 6.5-7.25 6.5v-3.75c-4.5-.1-7.5 1.2-9.75 4.25.6-5.2 3.75-9 9.75-9.75Z"
    {...props}
  />
);
