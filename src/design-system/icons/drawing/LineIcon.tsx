import Svg, { Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import { GRID, type IconBox, type IconProps } from './iconProps';

/** How thick the lines of all icons are, in layout points. */
export const LINE_WIDTH = 1.5;

interface LineIconProps extends IconProps {
  lines: string;
  /** Filled parts, such as dots. */
  solid?: string;
  box?: IconBox;
  defaultColor?: string;
  lineWidth?: number;
}

/** An icon of lines with round ends. */
export function LineIcon({
  lines,
  solid,
  box = GRID,
  lineWidth = LINE_WIDTH,
  defaultColor,
  color,
  fill,
  width = box[0],
  height = box[1],
  ...rest
}: LineIconProps) {
  const { theme } = useUnistyles();
  const ink = color ?? fill ?? defaultColor ?? theme.colors.main.text.secondary;
  // Lines stay as thick when a caller draws the icon smaller or larger.
  const scale = Math.min(Number(width) / box[0], Number(height) / box[1]) || 1;
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${box.join(' ')}`} fill="none" {...rest}>
      <Path
        d={lines}
        stroke={ink}
        strokeWidth={lineWidth / scale}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      {solid && <Path d={solid} fill={ink} />}
    </Svg>
  );
}
