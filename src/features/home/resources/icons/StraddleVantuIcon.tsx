/*
 * Draws the straddle tile in a box 33 wide, with its lines centred on 16.5 to match.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { NEW, TileIcon } from './TileIcon';

export const StraddleVantuIcon = (props: IconProps) => (
  <TileIcon
    box={[33, 32]}
    letters={NEW}
    lines="M8.5 5.5L16.5 16L24.5 5.5M8.2 9.6L8.5 5.5L12.5 6.3M24.8 9.6L24.5 5.5L20.5 6.3"
    dashedLines="M7 18.7h19"
    {...props}
  />
);
