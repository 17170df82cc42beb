/*
 * Draws one strike of the T-shape: the call at the left, the strike price in the middle, the put
 * at the right. The chosen group of columns arrives through ColumnTypeContext and the values
 * through the strike context, while the props carry only what changes the look of the row. Each
 * side is a press area that also gets a function for its spoken values.
 */
import { createContext, memo, useContext } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { XSmPlusB } from '@/design-system/text/Text';
import { strikeWidthTShape } from '../chainSizes';
import type { ColumnType } from '../chainTables';
import { CellsOrDisruption } from '../rows/CellsOrDisruption';
import { ContractPressArea } from '../rows/ContractPressArea';
import { type SideName, StrikePrice, type StrikeRowProps } from '../rows/StrikeContext';
import { OptionsTShapeCell } from './OptionsTShapeCell';
import { spokenCells, T_SHAPE_CELLS } from './tShapeCells';

/**
 * It passes by the memo of the rows: a new column type redraws those who read it, though their
 * props stay equal. Outside a provider it is "price".
 */
export const ColumnTypeContext = createContext<ColumnType>('price');

/** A strike between its call and its put, whose values mirror each other. */
export const OptionsTShapeRow = memo(function OptionsTShapeRow({
  drawn,
  isBelowPrice,
  isNearestStrike,
}: StrikeRowProps) {
  // The spoken values need it here, the cells read it for themselves. A side that is null becomes
  // undefined there, because only undefined lets spokenCells fall back to its empty side.
  const columnType = useContext(ColumnTypeContext);
  return (
    <View style={styles.row(isNearestStrike)}>
      <ContractPressArea
        side="call"
        drawn={drawn}
        spokenValues={({ call }) => spokenCells(columnType, call ?? undefined)}
        style={styles.side(isBelowPrice)}
        testID="call-trades-nav"
      >
        <SideCells side="call" />
      </ContractPressArea>
      <View style={styles.strike}>
        <XSmPlusB>
          <StrikePrice />
        </XSmPlusB>
      </View>
      <ContractPressArea
        side="put"
        drawn={drawn}
        spokenValues={({ put }) => spokenCells(columnType, put ?? undefined)}
        style={styles.side(!isBelowPrice)}
        testID="put-trades-nav"
      >
        <SideCells side="put" />
      </ContractPressArea>
    </View>
  );
});

/**
 * Its only prop never changes for a given side, so a redraw of the row for another shading or
 * border stops here.
 */
const SideCells = memo(function SideCells({ side }: { side: SideName }) {
  const { inner, outer } = T_SHAPE_CELLS[useContext(ColumnTypeContext)];
  // The inner cell lies next to the strike on both sides: for "greeks" the call reads Theta, Delta
  // and the put Delta, Theta.
  const cells = side === 'call' ? [outer, inner] : [inner, outer];
  return (
    <CellsOrDisruption side={side} labelDirection="vertical">
      {cells.map((content) => (
        <OptionsTShapeCell key={content.titles[0]} side={side} content={content} />
      ))}
    </CellsOrDisruption>
  );
});

const styles = StyleSheet.create(({ colors }) => ({
  // Each row draws only its lower line, so neighbours do not double it. The first strike below the
  // spot row has no strike directly above it and draws an upper line too.
  row: (isNearestStrike: boolean) => ({
    borderBottomWidth: 1,
    borderColor: colors.divider.primary,
    borderTopWidth: isNearestStrike ? 1 : 0,
    flexDirection: 'row',
    height: '100%',
  }),
  // Shades the side that is in the money. The row passes opposite flags, so exactly one of its two
  // sides is shaded.
  side: (isShaded: boolean) => ({
    backgroundColor: isShaded ? colors.main.bg.primaryAlt : undefined,
    flex: 1,
    flexDirection: 'row',
  }),
  strike: {
    alignItems: 'center',
    borderColor: colors.divider.primary,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    justifyContent: 'center',
    width: strikeWidthTShape,
  },
}));
