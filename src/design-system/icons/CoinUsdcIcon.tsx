/*
 * Draws a dollar sign between two side arcs, in white strokes on a blue disc.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import type { CoinIconProps } from './drawing/iconProps';

/**
 * The arcs mirror each other about x = 10 and leave a gap of 4.5 units at top and bottom.
 */
export const CoinUsdcIcon = (props: CoinIconProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Circle cx={10} cy={10} r={10} fill="#2775CA" />
    <Path
      d="M7.75 3.75a6.65 6.65 0 0 0 0 12.5M12.25 3.75a6.65 6.65 0 0 1 0 12.5M12 8.25c-.2-.8-.95-1.25-2-1.25-1.2 0-2 .55-2 1.45 0 2.1 4.1 1 4.1 3.1 0 .9-.85 1.45-2.1 1.45-1.1 0-1.9-.45-2.1-1.25M10 5.75V7M10 13v1.25"
      stroke="white"
      strokeWidth={1.25}
      strokeLinecap="round"
    />
  </Svg>
);
