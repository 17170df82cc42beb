/*
 * Draws a magnifying glass as a circle and a slanting handle; the caller's props come last.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const SearchIcon = (props: IconProps) => (
  <LineIcon
    lines="M4 10.75a6.75 6.75 0 1 0 13.5 0a6.75 6.75 0 1 0 -13.5 0ZM15.65 15.65 20 20"
    {...props}
  />
);
