import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import type { ScrollMoves } from './createScrollMoves';
import { RowSlots } from './RowSlots';
import { rowsNearScreen, STEP } from './rowsNearScreen';

interface RecycledRowsProps<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => string | number;
  renderRow: (row: Row) => ReactNode;
  rowHeight: number;
  /** Of the scroll view around the list. */
  moves: ScrollMoves;
}

/**
 * A long list of equally high rows within a scroll view that may hold more than the list. Only rows
 * near the screen are drawn.
 */
export function RecycledRows<Row>({
  rows,
  keyOf,
  renderRow,
  rowHeight,
  moves,
}: RecycledRowsProps<Row>) {
  const list = useRef<View>(null);
  const [slots] = useState(() => new RowSlots());
  const [step, setStep] = useState(0);

  const follow = useCallback(() => {
    list.current?.measureInWindow((_x, top, _width, height) => {
      // A screen that is not in front has no size.
      if (height > 0) setStep(Math.max(0, Math.floor(-top / rowHeight / STEP)));
    });
  }, [rowHeight]);
  useEffect(() => moves.subscribe(follow), [moves, follow]);

  const { first, end } = rowsNearScreen(step, rows.length, Math.ceil(SCREEN_HEIGHT / rowHeight));
  const drawn = rows.slice(first, end);
  const slotOf = slots.assign(drawn.map(keyOf));

  return (
    <View ref={list} onLayout={follow} style={{ height: rows.length * rowHeight, width: '100%' }}>
      <View style={{ height: first * rowHeight }} />
      {drawn.map((row, index) => (
        <View key={slotOf[index]} style={[ROW, { height: rowHeight }]}>
          {renderRow(row)}
        </View>
      ))}
    </View>
  );
}

const ROW = { alignItems: 'center', justifyContent: 'center' } as const;
