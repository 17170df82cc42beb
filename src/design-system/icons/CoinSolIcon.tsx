/*
 * Draws three slanted bars on a black disc, the middle one leaning the other way.
 */
import { useId } from 'react';
import Svg, { Circle, LinearGradient, Path, Stop } from 'react-native-svg';
import type { CoinIconProps } from './drawing/iconProps';

export function CoinSolIcon(props: CoinIconProps) {
  // One gradient, set in user space from (14, 5) to (6, 15), runs across all three bars; `useId`
  // keeps its id distinct for each instance.
  const green = useId();
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
      <LinearGradient id={green} x1={14} y1={5} x2={6} y2={15} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#00FFA3" />
        <Stop offset={1} stopColor="#DC1FFF" />
      </LinearGradient>
      <Circle cx={10} cy={10} r={10} fill="#000" />
      <Path
        d="M6.75 5.5h8.5l-2 2h-8.5ZM4.75 9h8.5l2 2h-8.5ZM6.75 12.5h8.5l-2 2h-8.5Z"
        fill={`url(#${green})`}
      />
    </Svg>
  );
}
