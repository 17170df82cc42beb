/*
 * Draws a green ring with a tick, surrounded by small coloured ornaments, as a fixed illustration
 * without props. Width and height equal the view box, so one drawing unit is one layout point.
 */
import Svg, { Circle, Path } from 'react-native-svg';

/**
 * Written out here instead of read from the theme, which is what keeps the picture the same in
 * light and dark.
 */
const GREEN = '#00BD84';
const RED = '#BC363D';
const YELLOW = '#FFD654';
const GREY = '#4E4E4E';

/** The picture of a success. Its colours are the same in every theme. */
export const TickWithExtrasIcon = () => (
  <Svg width={148} height={142} viewBox="0 0 148 142" fill="none">
    <Circle cx={74} cy={72} r={50} stroke={GREEN} strokeWidth={5} />
    <Path
      d="M52 73.5 67.5 89 97 57.5"
      stroke={GREEN}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={7}
    />
    <Path d="M17 18v12M11 24h12" stroke={YELLOW} strokeLinecap="round" strokeWidth={3} />
    <Path d="M134 100v10M129 105h10" stroke={GREEN} strokeLinecap="round" strokeWidth={3} />
    <Path d="M118 8l3.4 6.6L128 18l-6.6 3.4L118 28l-3.4-6.6L108 18l6.6-3.4Z" fill={RED} />
    <Path d="M20 112l2.4 4.6L27 119l-4.6 2.4L20 126l-2.4-4.6L13 119l4.6-2.4Z" fill={GREY} />
    <Circle cx={139} cy={54} r={4.5} stroke={YELLOW} strokeWidth={2.5} />
    <Circle cx={8} cy={68} r={4.5} stroke={RED} strokeWidth={2.5} />
    <Circle cx={104} cy={134} r={3.5} fill={GREY} />
  </Svg>
);
