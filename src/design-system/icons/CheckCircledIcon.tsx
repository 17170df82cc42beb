/*
 * Draws a tick on a filled disc in one of two ways. The 'md' size is a single filled shape handed
 * to SolidIcon, while the smaller sizes build an Svg from a circle and a stroked tick. Both ways
 * use the same disc colour, which is settled before they part.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LINE_WIDTH } from './drawing/LineIcon';
import { SolidIcon } from './drawing/SolidIcon';

interface CheckCircledIconProps extends Omit<IconProps, 'fill'> {
  size?: 'xs' | 'sm' | 'md';
  variant?: 'check' | 'success' | 'uncheck';
  /** The colour of the tick. `color` is that of the disc. */
  bgColor?: string;
}

export function CheckCircledIcon({
  size = 'xs',
  variant = 'check',
  color,
  bgColor,
  ...rest
}: CheckCircledIconProps) {
  const { colors, legacy } = useUnistyles().theme;
  const variants = {
    check: legacy.colors.primary,
    success: colors.positive.text.primary,
    uncheck: legacy.colors.placeHolder,
  };
  const disc = color ?? variants[variant];
  // At this size the tick is a contour within the disc's own shape and has no colour of its own,
  // so `bgColor` has no effect.
  if (size === 'md') {
    return (
      <SolidIcon
        box={[49, 48]}
        color={disc}
        shape="M0 20a20 20 0 1 0 40 0a20 20 0 1 0 -40 0ZM13.06 19.44L17.46 23.84L26.9 13.73A1.5 1.5 0 0 1 29.1 15.77L18.6 27.02A1.5 1.5 0 0 1 16.44 27.06L10.94 21.56A1.5 1.5 0 0 1 13.06 19.44Z"
        {...rest}
      />
    );
  }
  // The disc fills its view box edge to edge, 16 units for 'xs' and 20 for 'sm'. The tick path is
  // not scaled, hence one per size.
  const radius = size === 'xs' ? 8 : 10;
  return (
    <Svg
      width={2 * radius}
      height={2 * radius}
      viewBox={`0 0 ${2 * radius} ${2 * radius}`}
      fill="none"
      {...rest}
    >
      <Circle cx={radius} cy={radius} r={radius} fill={disc} />
      <Path
        d={size === 'xs' ? 'M4.75 8.25 7 10.5l4.25-4.75' : 'M6 10.25l2.75 2.75L14 7.25'}
        stroke={bgColor ?? legacy.colors.appBackground}
        strokeWidth={LINE_WIDTH}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
