import Svg, { Rect } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import { ODB_VIEWS } from '@/config/constants/trading';

const LINES = [2, 6.33, 10.67, 15];

/** Which sides of the order book are on show. */
export function OrderBookViewIcon({ view }: { view: string }) {
  const { error, success, textSecondary } = useUnistyles().theme.legacy.colors;
  const upper = view === ODB_VIEWS.BUY ? success : error;
  const lower = view === ODB_VIEWS.SELL ? error : success;
  // Two colours stand apart; one colour is a single tall bar.
  const height = upper === lower ? 8.5 : 7;
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20">
      <Rect fill={upper} height={height} width={7} x={2} y={2} />
      <Rect fill={lower} height={height} width={7} x={2} y={18 - height} />
      {LINES.map((y) => (
        <Rect key={y} fill={textSecondary} height={3} width={7} x={11} y={y} />
      ))}
    </Svg>
  );
}
