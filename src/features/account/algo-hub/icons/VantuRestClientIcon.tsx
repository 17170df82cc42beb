/*
 * Draws one hook shape twice, blue and then yellow on top, the second turned by half a circle.
 */
import { useId } from 'react';
import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';

/**
 * Holds only the upper left hook. The turn about (10, 10.5), the middle of the box, takes its
 * start at (4, 2.5) to (16, 18.5).
 */
const HOOK = 'M4 2.5h7a2 2 0 0 1 2 2v7h-2.5V6.25H6V12H4a2 2 0 0 1-2-2V4.5a2 2 0 0 1 2-2Z';

/** Two hooks that hold each other. Their colours are their own. */
export function VantuRestClientIcon({ color: _color, fill: _fill, ...rest }: IconProps) {
  const blue = useId();
  // A second id, since each hook refers to its own gradient by name.
  const yellow = useId();
  return (
    <Svg width={20} height={21} viewBox="0 0 20 21" fill="none" {...rest}>
      <LinearGradient id={blue} x1={2} y1={2.5} x2={13} y2={12} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#5A9FD4" />
        <Stop offset={1} stopColor="#306998" />
      </LinearGradient>
      <LinearGradient id={yellow} x1={13} y1={12} x2={2} y2={2.5} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#FFD43B" />
        <Stop offset={1} stopColor="#FFE873" />
      </LinearGradient>
      <Path d={HOOK} fill={`url(#${blue})`} />
      <Path d={HOOK} fill={`url(#${yellow})`} transform="rotate(180 10 10.5)" />
    </Svg>
  );
}
