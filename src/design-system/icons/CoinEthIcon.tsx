/*
 * Draws the Ethereum diamond from six flat grey triangles on a light disc.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import type { CoinIconProps } from './drawing/iconProps';

/**
 * The triangles form three pairs mirrored about x = 10; in each pair the left one is lighter than
 * the right.
 */
export const CoinEthIcon = (props: CoinIconProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Circle cx={10} cy={10} r={10} fill="#F6F6F6" />
    <Path d="M10 2.75v5.35l4.5 2.05Z" fill="#343434" />
    <Path d="M10 2.75v5.35l-4.5 2.05Z" fill="#8C8C8C" />
    <Path d="M10 8.1v4.7l4.5-2.65Z" fill="#141414" />
    <Path d="M10 8.1v4.7l-4.5-2.65Z" fill="#393939" />
    <Path d="M10 13.65v3.6l4.5-6.3Z" fill="#3C3C3B" />
    <Path d="M10 13.65v3.6l-4.5-6.3Z" fill="#8C8C8C" />
  </Svg>
);
