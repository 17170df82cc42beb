/*
 * Draws a rounded square page in outline with three text lines inside, the last one shorter.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ArticleLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M5.75 3.75h12.5a2 2 0 0 1 2 2v12.5a2 2 0 0 1 -2 2h-12.5a2 2 0 0 1 -2 -2v-12.5a2 2 0 0 1 2 -2ZM7.5 8.25h9M7.5 12h9M7.5 15.75h5"
    {...props}
  />
);
