import Svg, { Path, Rect } from 'react-native-svg';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';

/** Its colours are its own. */
export const YoutubeIcon = ({ color: _color, fill: _fill, ...rest }: IconProps) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...rest}>
    <Rect x={2} y={5} width={20} height={14} rx={4} fill="#ED1D24" />
    <Path d="M10 9v6l5-3Z" fill="white" />
  </Svg>
);
