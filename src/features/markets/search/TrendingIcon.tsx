/*
 * Draws a flame as a vector, filled from top to bottom with a gradient between the theme's warning
 * and error colours. The even-odd rule leaves the inner shape open. The caller's props come after
 * the defaults, so they can replace the size of 16, and the gradient scales along because it is
 * measured in units of the view box.
 */
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';

/** A flame. */
export function TrendingIcon(props: SvgProps) {
  const { colors } = useUnistyles().theme.legacy;
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" fill="none" {...props}>
      <Path
        d="M8.6 1.2c.3 2.2-.5 3.4-1.7 4.7-.4-.6-.7-1.1-.8-1.9C4.3 5.5 3 7.5 3 9.8a5 5 0 0 0 10 0c0-3.6-2.1-6.7-4.4-8.6ZM8 13.3a2 2 0 0 1-2-2c0-1.2.9-1.9 1.7-3 1.3.8 2.3 1.7 2.3 3a2 2 0 0 1-2 2Z"
        fill="url(#trending-flame)"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <Defs>
        <LinearGradient
          id="trending-flame"
          x1="8"
          y1="1"
          x2="8"
          y2="15"
          gradientUnits="userSpaceOnUse"
        >
          <Stop stopColor={colors.warning} />
          <Stop offset="1" stopColor={colors.error} />
        </LinearGradient>
      </Defs>
    </Svg>
  );
}
