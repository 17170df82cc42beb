/*
 * Draws one row of the order book as two pressable texts that read the row store on their own. The
 * row component gets the store and a place but does not subscribe; its two `Value` children do so
 * through `useRowValue`, so a changed text redraws itself and not the row around it. A press reads
 * the same store once and hands the value to the callback of its column.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { SIDE, type Side } from '@/config/constants/trading';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { LegacyText, type LegacyTextColor } from '@/design-system/text/LegacyText';
import { type BookRows, useRowValue } from './useBookRows';

export const ROW_HEIGHT = 20;

interface OrderBookItemProps {
  rows: BookRows;
  /** Counted from the price. */
  place: number;
  side: Side;
  onPriceSelect: (price: string) => void;
  onQtySelect: (size: string) => void;
}

/** One level of the order book: a price and a size to press. */
export const OrderBookItem = typedMemo(function OrderBookItem({
  rows,
  place,
  side,
  onPriceSelect,
  onQtySelect,
}: OrderBookItemProps) {
  /** Takes over what stands there at the moment of the press. */
  const select = (key: 'price' | 'itemSize', onSelect: (value: string) => void) => () => {
    // Read at the press and not while drawing: this component does not redraw when the store
    // changes, so a value captured earlier would be out of date.
    const row = rows.getState()[place];
    // A place past the last row gives undefined, and a filler row holds '-' and an empty
    // `itemSize`; neither may reach the form.
    if (row && !row.fill) onSelect(row[key]);
  };
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        hitSlop={2}
        onPress={select('price', onPriceSelect)}
        testID={`${side}-price`}
      >
        <Value color={side === SIDE.BUY ? 'success' : 'error'} name="price" {...{ place, rows }} />
      </Pressable>
      <Pressable
        accessibilityRole="button"
        hitSlop={2}
        onPress={select('itemSize', onQtySelect)}
        testID={`${side}-size`}
      >
        <Value color="textPrimary" name="size" {...{ place, rows }} />
      </Pressable>
    </View>
  );
});

interface ValueProps {
  rows: BookRows;
  place: number;
  name: 'price' | 'size';
  color: LegacyTextColor;
}

const Value = ({ rows, place, name, color }: ValueProps) => (
  <LegacyText color={color} variant="b3Regular">
    {useRowValue(rows, place, name)}
  </LegacyText>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: ROW_HEIGHT,
    justifyContent: 'space-between',
    width: '100%',
  },
});
