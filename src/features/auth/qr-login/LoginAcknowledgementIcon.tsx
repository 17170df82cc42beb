/*
 * Draws a green tick within two rings, surrounded by small coloured stars and a circle. All
 * coordinates belong to a view box of 80 by 77, so the size can change without touching the paths.
 */
import Svg, { Circle, Path } from 'react-native-svg';

const GREEN = '#00BD84';
const RED = '#BC363D';
const YELLOW = '#FFD654';
const GREY = '#4E4E4E';

/**
 * The drawing keeps its proportions: at 160 by 77 it is not stretched but stays at its normal
 * scale, centred in the wider area.
 */
interface LoginAcknowledgementIconProps {
  width?: number;
  height?: number;
}

/** Its colours are the same in every theme. */
export const LoginAcknowledgementIcon = ({
  width = 80,
  height = 77,
}: LoginAcknowledgementIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 80 77" fill="none">
    <Circle cx={40} cy={39} r={27} stroke={GREEN} strokeWidth={2.5} />
    <Circle cx={40} cy={39} r={21} stroke={GREEN} strokeOpacity={0.4} strokeWidth={2} />
    <Path
      d="m31 39.5 6.5 6.5L50 33"
      stroke={GREEN}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={3.5}
    />
    <Path d="m66 5 1.6 4.4L72 11l-4.4 1.600L66 17l-1.6-4.400L60 11l4.4-1.600Z" fill={GREEN} />
    <Path d="m74 52 1.2 3.3 3.3 1.2-3.3 1.200L74 61l-1.2-3.3-3.3-1.2 3.3-1.200Z" fill={RED} />
    <Path d="m9 55 1.4 3.600L14 60l-3.6 1.400L9 65l-1.4-3.600L4 60l3.6-1.400Z" fill={YELLOW} />
    <Path d="m55 69 1 2.5 2.5 1-2.5 1-1 2.5-1-2.5-2.5-1 2.5-1Z" fill={GREY} />
    <Circle cx={10} cy={15} r={2.5} stroke={RED} strokeWidth={2} />
  </Svg>
);
