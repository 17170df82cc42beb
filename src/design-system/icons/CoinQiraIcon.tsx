/*
 * Draws four separate white triangles on a yellow disc: two mirrored about the line y = 10 and two
 * pointing left along it.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import type { CoinIconProps } from './drawing/iconProps';

export const CoinQiraIcon = (props: CoinIconProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Circle cx={10} cy={10} r={10} fill="#FFC600" />
    <Path
      d="M7.25 4.25 14.5 8H7.25ZM7.25 15.75 14.5 12H7.25ZM6.5 8.25v3.5L3 10ZM15.25 8.25v3.5L11.75 10Z"
      fill="white"
    />
  </Svg>
);
