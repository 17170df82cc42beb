/*
 * Draws a small cross on a filled disc at one of two fixed sizes, taking its colours from the
 * theme unless the caller passes them.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LINE_WIDTH } from './drawing/LineIcon';

/**
 * `type` accepts any string, but only 'warn' changes the default colours.
 */
interface CancelCircledIconProps extends Omit<IconProps, 'fill' | 'type'> {
  size?: 'sm' | 'xs';
  type?: string;
  /** The colour of the disc. `color` is that of the cross. */
  bgColor?: string;
}

export function CancelCircledIcon({
  size = 'sm',
  type,
  bgColor,
  color,
  ...rest
}: CancelCircledIconProps) {
  const { colors, legacy } = useUnistyles().theme;
  const isWarning = type === 'warn';
  // The view box matches the size in points, so a path unit is one point: 20 by 20 for 'sm', 16 by
  // 16 for 'xs'. That is why each size has its own cross path.
  const radius = size === 'sm' ? 10 : 8;
  return (
    <Svg
      width={2 * radius}
      height={2 * radius}
      viewBox={`0 0 ${2 * radius} ${2 * radius}`}
      fill="none"
      {...rest}
    >
      <Circle
        cx={radius}
        cy={radius}
        r={radius}
        fill={bgColor ?? (isWarning ? legacy.colors.yellowInactive : legacy.colors.transparent)}
      />
      <Path
        d={size === 'sm' ? 'M6.25 6.25l7.5 7.5M13.75 6.25l-7.5 7.5' : 'M5 5l6 6M11 5l-6 6'}
        stroke={color ?? (isWarning ? legacy.colors.textPrimary : colors.main.text.tertiary)}
        strokeWidth={LINE_WIDTH}
        strokeLinecap="round"
      />
    </Svg>
  );
}
