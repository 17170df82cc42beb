/*
 * Draws a bell outline with a filled dot at its upper right, where the outline is left open.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LINE_WIDTH } from './drawing/LineIcon';

/** The bell with a mark for news. */
export function NotificationBellActive({ color, fill, ...rest }: IconProps) {
  // `color` wins over `fill`, and both reach only the bell. Taking `fill` out of the rest also
  // keeps it from replacing the Svg's `fill="none"`.
  const { brand, main } = useUnistyles().theme.colors;
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...rest}>
      <Path
        d="M17.5 12v.5c0 2 .55 3.45 1.75 4.75H4.75c1.2-1.3 1.75-2.75 1.75-4.75V9.75A5.5 5.5 0 0 1 12.5 4.27M10 20.5h4"
        stroke={color ?? fill ?? main.text.secondary}
        strokeWidth={LINE_WIDTH}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={17.25} cy={6.75} r={3} fill={brand.text.primary} />
    </Svg>
  );
}
