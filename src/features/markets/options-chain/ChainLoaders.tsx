/*
 * Draws grey blocks in the layout of the options chain, one form for the horizontal table and one
 * for the T-shape. Both take their strike widths from the sizes the chain itself shares, so a
 * change there moves the placeholders too.
 */
import { View } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { Skeleton } from '@/design-system/feedback/Skeleton';
import { columnHeaderHeight, strikeWidth, strikeWidthTShape } from './chainSizes';

/**
 * Worked out once, when the module loads, and not again on later renders.
 */
const TABLE_HEIGHT = SCREEN_HEIGHT - scaleSize(200);
/**
 * With both sides shown each block is two header heights: 15 blocks of 2 × 36 make 1080 before
 * scaling, and what does not fit is cut off by the hidden overflow of AREA.
 */
const HORIZONTAL_ROWS = 15;

/** Holds the place of the horizontal table. */
export const HorizontalOptionsLoader = ({ allOptions }: { allOptions: boolean }) => (
  <View style={AREA} testID="horizontalOptionsLoader">
    <View style={{ width: strikeWidth }}>
      <Skeleton.CardLight count={1} height={TABLE_HEIGHT} width="100%" />
    </View>
    <Skeleton.CardLight
      count={HORIZONTAL_ROWS}
      height={allOptions ? 2 * columnHeaderHeight : columnHeaderHeight}
      width="100%"
    />
  </View>
);

/** Holds the place of the T-shape: calls, strikes, puts. */
export const TShapeLoader = () => (
  <View style={AREA} testID="tShapeOptionsLoader">
    <Skeleton.CardLight count={1} height={TABLE_HEIGHT} width="100%" />
    <View style={{ width: strikeWidthTShape }}>
      <Skeleton.CardLight count={1} height={TABLE_HEIGHT} width="100%" />
    </View>
    <Skeleton.CardLight count={1} height={TABLE_HEIGHT} width="100%" />
  </View>
);

const AREA = {
  flex: 1,
  flexDirection: 'row',
  gap: 4,
  overflow: 'hidden',
  width: SCREEN_WIDTH,
} as const;
