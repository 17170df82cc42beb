/*
 * Draws a white T on a green disc, with an outlined ellipse painted last so that it crosses over
 * the stem.
 */
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';
import type { CoinIconProps } from './drawing/iconProps';

export const CoinUsdtIcon = (props: CoinIconProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Circle cx={10} cy={10} r={10} fill="#50AF95" />
    <Path d="M5.25 4.75h9.5V7h-3.6v8.5h-2.3V7h-3.6Z" fill="white" />
    <Ellipse cx={10} cy={9.75} rx={5.75} ry={1.5} stroke="white" strokeWidth={0.9} />
  </Svg>
);
