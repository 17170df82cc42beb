import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { SIDE, type Side } from '@/config/constants/trading';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { LegacyText } from '@/design-system/text/LegacyText';
import { DepthBar } from './DepthBar';

export const ROW_HEIGHT = 20;

interface LevelProps {
  side: Side;
  price: string;
  size: string;
  /** The size in contracts. */
  itemSize: string;
  /** There is no such level. */
  fill: boolean;
  onPriceSelect: (price: string) => void;
  onQtySelect: (size: string) => void;
}

interface OrderBookItemProps extends LevelProps {
  /** How much of its side the book holds down to this level, in percent. */
  width: number;
  hideDepth: boolean;
}

/** One level of the order book. Book and bars move all the time, so each part redraws by itself. */
export const OrderBookItem = typedMemo(function OrderBookItem({
  width,
  hideDepth,
  ...level
}: OrderBookItemProps) {
  return (
    <View style={styles.row}>
      {!hideDepth && <DepthBar side={level.side} width={width} />}
      <LevelTexts {...level} />
    </View>
  );
});

const LevelTexts = typedMemo(function LevelTexts(level: LevelProps) {
  const { side, price, size, itemSize, fill, onPriceSelect, onQtySelect } = level;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        disabled={fill}
        hitSlop={2}
        onPress={() => onPriceSelect(price)}
        testID={`${side}-price`}
      >
        <LegacyText color={side === SIDE.BUY ? 'success' : 'error'} variant="b3Regular">
          {price}
        </LegacyText>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        disabled={fill}
        hitSlop={2}
        onPress={() => onQtySelect(itemSize)}
        testID={`${side}-size`}
      >
        <LegacyText color="textPrimary" variant="b3Regular">
          {size}
        </LegacyText>
      </Pressable>
    </>
  );
});

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: ROW_HEIGHT,
    justifyContent: 'space-between',
    width: '100%',
  },
});
