/*
 * Draws the spot tile with the NEW band, in a square box, where TileIcon shifts neither tile nor
 * band.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { NEW, TileIcon } from './TileIcon';

export const SpotVantuIcon = (props: IconProps) => (
  <TileIcon
    box={[32, 32]}
    letters={NEW}
    lines="M15.2 18.6a7.1 7.1 0 1 1 6.9-8.8M15 7.4v4.2l-2.6 1.5M19.3 12.3v7M19.3 12.3h2.6a1.7 1.7 0 0 1 0 3.4h-2.6M19.3 15.7h3a1.8 1.8 0 0 1 0 3.6h-3M20.9 11.2v1.1M20.9 19.3v1.1"
    {...props}
  />
);
