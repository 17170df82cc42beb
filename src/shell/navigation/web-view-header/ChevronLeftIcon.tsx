/*
 * Draws a chevron pointing left as a single stroked line.
 */
import Svg, { Path } from 'react-native-svg';

interface ChevronLeftIconProps {
  width?: number;
  height?: number;
  color?: string;
}

/**
 * The default 10 by 16 matches the view box of 320 by 512; other proportions leave empty margins.
 */
export const ChevronLeftIcon = ({
  width = 10,
  height = 16,
  color = '#ffffff',
}: ChevronLeftIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 320 512" fill="none">
    <Path
      d="M246 62 52 256l194 194"
      stroke={color}
      strokeWidth={58}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
