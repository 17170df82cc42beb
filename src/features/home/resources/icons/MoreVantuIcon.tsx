/*
 * Draws its picture as filled shapes through solid; lines is passed because TileIcon requires it.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { TileIcon } from './TileIcon';

export const MoreVantuIcon = (props: IconProps) => (
  <TileIcon
    lines=""
    solid="M14.5 10.5a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0ZM14.5 16.5a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0ZM14.5 22.5a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0Z"
    {...props}
  />
);
