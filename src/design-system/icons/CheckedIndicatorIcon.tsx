/*
 * Draws a filled triangle over the lower right half of its box, that corner rounded by 5 units,
 * with a stroked tick on it. The tick comes second because later SVG elements paint over earlier
 * ones.
 */
import Svg, { Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LINE_WIDTH } from './drawing/LineIcon';

/** The ticked corner of a chosen tab. */
export function CheckedIndicatorIcon(props: IconProps) {
  const { colors } = useUnistyles().theme.legacy;
  return (
    <Svg width={25} height={24} viewBox="0 0 25 24" fill="none" {...props}>
      <Path d="M25 0v19a5 5 0 0 1-5 5H0Z" fill={colors.primary} />
      <Path
        d="M14 17l2.5 2.5 4.5-5"
        stroke={colors.textPrimary}
        strokeWidth={LINE_WIDTH}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
