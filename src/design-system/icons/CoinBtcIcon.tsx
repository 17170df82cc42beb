/*
 * Draws the Bitcoin sign in white strokes on a disc with a vertical orange gradient.
 */
import { useId } from 'react';
import Svg, { Circle, LinearGradient, Path, Stop } from 'react-native-svg';
import type { CoinIconProps } from './drawing/iconProps';

/**
 * The sign's path is written upright and then turned 12 degrees about (10, 10), the disc's centre.
 */
export function CoinBtcIcon(props: CoinIconProps) {
  // On the web, element ids are shared by the whole page, so each instance needs its own for
  // `url(#...)` to find its own gradient.
  const orange = useId();
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
      <LinearGradient id={orange} x1={10} y1={0} x2={10} y2={20} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#F9AA4B" />
        <Stop offset={1} stopColor="#F7931A" />
      </LinearGradient>
      <Circle cx={10} cy={10} r={10} fill={`url(#${orange})`} />
      <Path
        d="M6.75 5.75h4a2 2 0 0 1 0 4.1H8.25M8.25 9.85h3a2.2 2.2 0 0 1 0 4.4h-4.5M8.25 5.75v8.5M9 4.1v1.65M11 4.1v1.65M9 14.25v1.65M11 14.25v1.65"
        stroke="white"
        strokeWidth={1.5}
        transform="rotate(12 10 10)"
      />
    </Svg>
  );
}
