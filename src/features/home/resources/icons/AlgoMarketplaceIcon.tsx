/*
 * Draws the marketplace tile from solid and dashed lines with the ALGO band; the caller's props
 * come last and so win over these.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { ALGO, TileIcon } from './TileIcon';

export const AlgoMarketplaceIcon = (props: IconProps) => (
  <TileIcon
    box={[32, 32]}
    letters={ALGO}
    lines="M11.9 9a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0ZM17.1 9a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0ZM10.7 14.6c.1-1.6 1.1-2.5 2.7-2.5s2.5.9 2.6 2.5c.1-1.6 1.1-2.5 2.6-2.5s2.6.9 2.7 2.5M22.4 3.3v2.9h-2.9"
    dashedLines="M22.2 6a8.2 8.2 0 1 0 2 5"
    {...props}
  />
);
