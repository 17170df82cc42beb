/*
 * Draws two open white curves on a dark disc, mirrored about y = 10, the upper one dipping and the
 * lower one arching.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import type { CoinIconProps } from './drawing/iconProps';

export const CoinXrpIcon = (props: CoinIconProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Circle cx={10} cy={10} r={10} fill="#23292F" />
    <Path
      d="M5 5.25l3 2.95a2.85 2.85 0 0 0 4 0l3-2.95M5 14.75l3-2.95a2.85 2.85 0 0 1 4 0l3 2.95"
      stroke="white"
      strokeWidth={1.6}
    />
  </Svg>
);
