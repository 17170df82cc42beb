import { SCREEN_HEIGHT } from '@app/config/layout/platformValues';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { scrollMoves } from '../scrollMoves';
import { RowSlots } from './RowSlots';

/** How many rows the screen moves on before others are drawn. */
const STEP = 8;

interface RecycledRowsProps<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => string | number;
  renderRow: (row: Row) => ReactNode;
  rowHeight: number;
  /** Without its rows the list keeps its height, so that the screen stays where it was scrolled to. */
  isDrawn: boolean;
}

/**
 * A long list within the home screen's scroll view, which list components cannot be. Only rows near
 * the screen are drawn.
 */
export function RecycledRows<Row>({
  rows,
  keyOf,
  renderRow,
  rowHeight,
  isDrawn,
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
  useEffect(() => scrollMoves.subscribe(follow), [follow]);

  const first = Math.max(0, (step - 1) * STEP);
  const inSight = Math.ceil(SCREEN_HEIGHT / rowHeight);
  const drawn = isDrawn ? rows.slice(first, (step + 2) * STEP + inSight) : [];
  const slotOf = slots.assign(drawn.map(keyOf));

  return (
    <View ref={list} onLayout={follow} style={{ height: rows.length * rowHeight, width: '100%' }}>
      {drawn.map((row, index) => (
        <View
          key={slotOf[index]}
          style={[ROW, { height: rowHeight, top: (first + index) * rowHeight }]}
        >
          {renderRow(row)}
        </View>
      ))}
    </View>
  );
}

const ROW = {
  alignItems: 'center',
  justifyContent: 'center',
  left: 0,
  position: 'absolute',
  right: 0,
} as const;
