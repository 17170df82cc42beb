/*
 * Draws a magnifying lens with a small zigzag in it, inside a thin circle that has a colour of its
 * own.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LINE_WIDTH } from './drawing/LineIcon';

interface ResearchIconProps extends IconProps {
  circleColor?: string;
}

/** A lens over a chart, in a circle that tells whether there is something to read. */
export function ResearchIcon({ circleColor, color, fill, ...rest }: ResearchIconProps) {
  // The lens takes `color`, then `fill`, then the theme's colour. `fill` must stay out of the
  // rest: on the Svg it would replace `fill="none"`, and the circle and lens, which set no fill
  // themselves, would inherit it.
  const { brand, main } = useUnistyles().theme.colors;
  return (
    <Svg width={32} height={33} viewBox="0 0 32 33" fill="none" {...rest}>
      <Circle
        cx={16}
        cy={16.5}
        r={15}
        stroke={circleColor ?? brand.text.primary}
        strokeWidth={LINE_WIDTH}
      />
      <Path
        d="M8.75 15.5a6.25 6.25 0 1 0 12.5 0a6.25 6.25 0 1 0 -12.5 0ZM19.6 20.1l3.9 3.9M12.25 17.25l1.9-2.1 1.6 1.35 2.1-2.5"
        stroke={color ?? fill ?? main.text.primary}
        strokeWidth={LINE_WIDTH}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
