/*
 * Draws a ladybug from SVG shapes on a canvas of 120 by 120. The limbs take the theme's secondary
 * text colour and the head and spots share one dark tone, while the eyes and wings have fixed
 * colours.
 */
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';

/** For "a bug". */
export function LadybugPicture() {
  const { colors } = useUnistyles().theme;
  // A shade lighter on a dark theme, so that the head and spots do not sink into the background.
  const dark = colors.isDark ? '#3d3f49' : '#2b2c33';
  const limbs = colors.main.text.secondary;
  // Later shapes paint over earlier ones: the eyes must follow the head, and the spots must follow
  // the wings, or they would be hidden.
  return (
    <Svg width={120} height={120} viewBox="0 0 120 120" fill="none">
      <G stroke={limbs} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M52 24C49 15 43 11 36 10M68 24c3-9 9-13 16-14" />
        <Path d="M30 52 16 44M26 70H10M31 88l-13 9M90 52l14-8M94 70h16M89 88l13 9" />
      </G>
      <Circle cx={36} cy={10} r={3.5} fill={limbs} />
      <Circle cx={84} cy={10} r={3.5} fill={limbs} />
      <Ellipse cx={60} cy={36} rx={20} ry={16} fill={dark} />
      <Circle cx={52} cy={31} r={3} fill="#ffffff" />
      <Circle cx={68} cy={31} r={3} fill="#ffffff" />
      <Path d="M58 38C38 40 25 54 25 74s14 35 33 37Z" fill="#e5484d" />
      <Path d="M62 38c20 2 33 16 33 36S81 109 62 111Z" fill="#d13438" />
      <Circle cx={43} cy={60} r={6.5} fill={dark} />
      <Circle cx={39} cy={81} r={5.5} fill={dark} />
      <Circle cx={51} cy={96} r={4.5} fill={dark} />
      <Circle cx={77} cy={60} r={6.5} fill={dark} />
      <Circle cx={81} cy={81} r={5.5} fill={dark} />
      <Circle cx={69} cy={96} r={4.5} fill={dark} />
    </Svg>
  );
}
