/*
 * Draws an open circular arrow with its head at the right.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const RefreshIcon = (props: IconProps) => (
  <LineIcon lines="M19.5 11.25A7.75 7.75 0 1 0 18 16.9M20 6v5.25h-5.25" {...props} />
);
