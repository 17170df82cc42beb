import { memo, useId, useMemo } from 'react';
import { StyleSheet as PlainStyles } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import { chartLine } from './chartPaths';

const LINE_COLORS = { up: '#00A876', down: '#D05356' };

interface PriceLineChartProps {
  history: readonly { value: number }[];
  chartMarketUp: boolean;
  width: number;
  height: number;
  /** From here down the line may run. */
  topOffset: number;
}

/** The price line behind a card. It fades towards the left, where the card has its text. */
export const PriceLineChart = memo(function PriceLineChart(props: PriceLineChartProps) {
  const { history, chartMarketUp, width, height, topOffset } = props;
  const { colors, legacy } = useUnistyles().theme;
  // Browsers look up these names in the whole page, and a card would take the colour of another one.
  const name = useId().replace(/\W/g, '');
  const line = useMemo(
    () =>
      chartLine(
        history.map(({ value }) => value),
        { width, top: topOffset, bottom: height - 1 },
      ),
    [history, width, height, topOffset],
  );
  if (!line) return null;

  const area = chartMarketUp ? legacy.colors.success : legacy.colors.error;
  const ground = colors.main.bg.primary;
  return (
    <Svg height={height} pointerEvents="none" style={PlainStyles.absoluteFill} width={width}>
      <Defs>
        <LinearGradient id={`area${name}`} x1="0" x2="0" y1="0" y2="1">
          <Stop stopColor={area} stopOpacity={1} />
          <Stop offset="1" stopColor={area} stopOpacity={0.2} />
        </LinearGradient>
        <LinearGradient id={`veil${name}`} x1="0" x2="1" y1="0" y2="0">
          <Stop stopColor={ground} stopOpacity={1} />
          <Stop offset="1" stopColor={ground} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={`${line}V${height}H0Z`} fill={`url(#area${name})`} />
      <Path d={line} fill="none" stroke={chartMarketUp ? LINE_COLORS.up : LINE_COLORS.down} />
      <Rect fill={`url(#veil${name})`} height={height} width={width} />
    </Svg>
  );
});
