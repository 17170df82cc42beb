/*
 * Draws a page with three list rows, 3.75 units apart; each pairs a solid dot with a stroked line
 * at the same height.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const FileListTwoLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M6.75 3.5h10.5a2 2 0 0 1 2 2v13a2 2 0 0 1 -2 2h-10.5a2 2 0 0 1 -2 -2v-13a2 2 0 0 1 2 -2ZM11.5 8.25h4.25M11.5 12h4.25M11.5 15.75h4.25"
    solid="M7.5 8.25a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM7.5 12a1 1 0 1 0 2 0a1 1 0 1 0 -2 0ZM7.5 15.75a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z"
    {...props}
  />
);
