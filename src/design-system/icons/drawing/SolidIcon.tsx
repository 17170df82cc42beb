import Svg, { Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import { GRID, type IconBox, type IconProps } from './iconProps';

interface SolidIconProps extends IconProps {
  /** Shapes within a shape are cut out of it. */
  shape: string;
  box?: IconBox;
  defaultColor?: string;
}

/** An icon of one filled shape. */
export function SolidIcon({
  shape,
  box = GRID,
  defaultColor,
  color,
  fill,
  ...rest
}: SolidIconProps) {
  const { theme } = useUnistyles();
  return (
    <Svg width={box[0]} height={box[1]} viewBox={`0 0 ${box.join(' ')}`} fill="none" {...rest}>
      <Path
        d={shape}
        fill={color ?? fill ?? defaultColor ?? theme.colors.main.text.secondary}
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </Svg>
  );
}
