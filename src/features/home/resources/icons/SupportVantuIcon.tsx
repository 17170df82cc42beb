/*
 * Draws the support tile in the default box, with stroked lines and one small filled part that a
 * stroke would leave hollow.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { TileIcon } from './TileIcon';

export const SupportVantuIcon = (props: IconProps) => (
  <TileIcon
    lines="M10 8.5h12a2 2 0 0 1 2 2v8.25a2 2 0 0 1-2 2h-3.4L16 24.25l-2.6-3.5H10a2 2 0 0 1-2-2V10.5a2 2 0 0 1 2-2ZM14.1 12.6a1.95 1.95 0 1 1 2.95 1.7c-.7.4-1.05.8-1.05 1.4"
    solid="M15.15 17.9a.85 .85 0 1 0 1.7 0a.85 .85 0 1 0 -1.7 0Z"
    {...props}
  />
);
