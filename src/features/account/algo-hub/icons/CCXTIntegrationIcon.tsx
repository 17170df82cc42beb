/*
 * Draws a white sign on a disc with a blue gradient. Colour and fill are taken out of the props so
 * that they never reach the Svg, while a width or height from the caller replaces the default.
 */
import { useId } from 'react';
import Svg, { Circle, LinearGradient, Path, Stop } from 'react-native-svg';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';

/** Its colours are its own. */
export function CCXTIntegrationIcon({ color: _color, fill: _fill, ...rest }: IconProps) {
  // Gives each copy its own gradient id, so that two icons on one screen do not clash.
  const blue = useId();
  return (
    <Svg width={20} height={21} viewBox="0 0 20 21" fill="none" {...rest}>
      <LinearGradient id={blue} x1={10} y1={0.5} x2={10} y2={20.5} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#1A8DF7" />
        <Stop offset={1} stopColor="#0F3B91" />
      </LinearGradient>
      <Circle cx={10} cy={10.5} r={9} fill={`url(#${blue})`} />
      <Path
        d="M7 6.5h3.75a1.9 1.9 0 0 1 0 3.8H8.25M8.25 10.3h2.85a2.05 2.05 0 0 1 0 4.1H7M8.25 6.5v7.9M9.1 5v1.5M11 5v1.5M9.1 14.4v1.5M11 14.4v1.5"
        stroke="white"
        strokeWidth={1.3}
      />
    </Svg>
  );
}
