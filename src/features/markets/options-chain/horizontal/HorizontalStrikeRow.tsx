/*
 * Draws one strike of the horizontal table: the strike price at the left, and beside it one
 * pressable line of cells for each side the table type shows. The cells are built once for the
 * module and shared by the rows, which works because they read their strike from context. To
 * appear sooner, a row first draws a few columns and adds the rest after mounting.
 */
import { memo, useEffect, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { XSmPlusB } from '@/design-system/text/Text';
import { cellHeight, strikeWidth } from '../chainSizes';
import { optionsColumnsConfig } from '../optionsColumns';
import { CellsOrDisruption } from '../rows/CellsOrDisruption';
import { ContractPressArea } from '../rows/ContractPressArea';
import { SlidingColumns } from '../rows/SlidingColumns';
import { type SideName, StrikePrice, type StrikeRowProps } from '../rows/StrikeContext';
import { HorizontalCell } from './HorizontalCell';
import { SIDES, useHorizontalTable } from './HorizontalTableContext';

/** As many as a screen shows; the others follow a moment later. */
const FIRST_COLUMNS = 6;

// Made once: no change of a row ever draws them anew.
const cellsOf = (side: SideName) =>
  optionsColumnsConfig().map(({ key, width }) => (
    <HorizontalCell key={key} columnKey={key} side={side} width={width} />
  ));
/**
 * An element here must not depend on a row; whatever differs between strikes has to come through
 * context.
 */
const CELLS = { call: cellsOf('call'), put: cellsOf('put') };

export const HorizontalStrikeRow = memo(function HorizontalStrikeRow({
  drawn,
  isBelowPrice,
  isNearestStrike,
}: StrikeRowProps) {
  const { tableType } = useHorizontalTable();
  const columnCount = useColumnCount();
  // Calls are shaded below the price and puts when not below it. In a table of calls a row with
  // isBelowPrice is shaded, in a table of puts the same row is not, and in the table of all
  // neither side is.
  const isInTheMoney =
    (tableType === 'calls' && isBelowPrice) || (tableType === 'puts' && !isBelowPrice);
  return (
    <View style={styles.row(isNearestStrike)}>
      <View style={styles.strike} {...testProps('strike-container')}>
        <XSmPlusB>
          <StrikePrice />
        </XSmPlusB>
      </View>
      <SlidingColumns>
        {SIDES[tableType].map((side) => (
          <ContractPressArea
            key={side}
            side={side}
            drawn={drawn}
            spokenValues={({ formattedData }) =>
              formattedData.map((cell) => `${cell.title} ${cell[side].primaryValue || '-'}`)
            }
            style={styles.contract(isInTheMoney)}
            testID={`${side}-option-navigate`}
          >
            <CellsOrDisruption side={side} labelDirection="horizontal">
              {CELLS[side].slice(0, columnCount)}
            </CellsOrDisruption>
          </ContractPressArea>
        ))}
      </SlidingColumns>
    </View>
  );
});

/** Nothing once all columns are drawn. */
function useColumnCount() {
  // The count is the end of a slice: slice(0, 6) gives the first six cells, and slice(0,
  // undefined) gives them all.
  const [count, setCount] = useState<number | undefined>(FIRST_COLUMNS);
  useEffect(() => {
    // The timer lets the first render finish before the remaining cells are added. It is cleared
    // on unmount, so a row that is gone sets no state.
    const timer = setTimeout(() => setCount(undefined), 0);
    return () => clearTimeout(timer);
  }, []);
  return count;
}

const styles = StyleSheet.create(({ colors }) => ({
  // The nearest strike gets a line above as well; other rows have only the one below.
  row: (isNearestStrike: boolean) => ({
    borderBottomWidth: 1,
    borderColor: colors.divider.primary,
    borderTopWidth: isNearestStrike ? 1 : 0,
    flexDirection: 'row',
    height: '100%',
  }),
  strike: {
    alignItems: 'center',
    borderColor: colors.divider.primary,
    borderRightWidth: 1,
    justifyContent: 'center',
    width: strikeWidth,
  },
  contract: (isShaded: boolean) => ({
    backgroundColor: isShaded ? colors.main.bg.primaryAlt : undefined,
    flexDirection: 'row',
    height: cellHeight,
  }),
}));
