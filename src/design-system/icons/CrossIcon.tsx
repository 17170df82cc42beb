/*
 * Draws a plain X, white by default, without the theme or the shared drawing components. Width and
 * height scale the 24-unit drawing, stroke included.
 */
import Svg, { Path } from 'react-native-svg';

interface CrossIconProps {
  color?: string;
  width?: number;
  height?: number;
}

export const CrossIcon = ({ color = '#ffffff', width = 24, height = 24 }: CrossIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
    <Path
      d="M6 6l12 12M18 6 6 18"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
