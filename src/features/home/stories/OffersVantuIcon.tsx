/*
 * Draws a gift box with a lid, a ribbon and two loops; props are spread last, so they can replace
 * the lines.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { TileIcon } from '../resources/icons/TileIcon';

export const OffersVantuIcon = (props: IconProps) => (
  <TileIcon
    lines="M8.5 12.75h15v3h-15ZM9.75 15.75h12.5v7.5H9.75ZM16 12.75v10.5M16 12.5c-1.2-3.2-2.5-4.3-3.9-4.1-1.9.3-1.8 3.3.4 3.9 1 .2 2.2.2 3.5.2ZM16 12.5c1.2-3.2 2.5-4.3 3.9-4.1 1.9.3 1.8 3.3-.4 3.9-1 .2-2.2.2-3.5.2Z"
    {...props}
  />
);
