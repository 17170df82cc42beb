/*
 * Draws one cell of the horizontal table, for one column and one side of a strike. The column key
 * selects the content: some columns have a component of their own, the others print texts from
 * cellTextsOf. Cells get no strike through props. The components that print a value take it from
 * the strike context, so the same cell elements can serve every row.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { SmR, XSmPlusR } from '@/design-system/text/Text';
import { generatePrimaryTextColor, getCellTextColor } from '../cellTexts';
import { OpenInterestBar } from '../OpenInterestBar';
import { ChangeText } from '../rows/ChangeText';
import { type SideName, useStrike } from '../rows/StrikeContext';
import { cellTextsOf } from './cellTextsOf';
import { useHorizontalTable } from './HorizontalTableContext';
import { PositionTag } from './PositionTag';
import { WatchListCell } from './WatchListCell';

interface CellProps {
  columnKey: string;
  side: SideName;
}

/** One value of a contract, some with a second one below. */
export const HorizontalCell = ({ width, ...cell }: CellProps & { width: number }) => (
  <View style={styles.cell(width)}>
    <CellContent {...cell} />
  </View>
);

/**
 * Keys without a case of their own fall to the default. For example, 'markIV' gives the primary
 * value with the volatility below it, while 'pos' gives the size with the underlying and no second
 * line.
 */
function CellContent({ columnKey, side }: CellProps) {
  switch (columnKey) {
    case 'type':
      return (
        <View style={styles.type}>
          <OpenInterestBar side={side} from="left" />
          <SmR color={side === 'call' ? 'positive.text.primary' : 'negative.text.primary'}>
            {side === 'call' ? 'C' : 'P'}
          </SmR>
          <PositionTag side={side} />
        </View>
      );
    case 'watchlist':
      return <WatchListCell side={side} />;
    case '24HChange':
      return <ChangeText side={side} Text={SmR} />;
    // The strike is not read here but in CellText and PositionSize, so a new value redraws the
    // text and leaves this frame alone.
    default:
      return (
        <>
          <SmR
            color={getCellTextColor(generatePrimaryTextColor(columnKey))}
            numberOfLines={1}
            {...testProps(`${side}-primary-txt`)}
          >
            {columnKey === 'pos' ? (
              <PositionSize side={side} />
            ) : (
              <CellText columnKey={columnKey} side={side} line="primaryValue" />
            )}
          </SmR>
          {WITH_VOLATILITY.has(columnKey) && (
            <XSmPlusR color="main.text.secondary" {...testProps(`${side}-secondary-txt`)}>
              <CellText columnKey={columnKey} side={side} line="secondaryValue" />
            </XSmPlusR>
          )}
        </>
      );
  }
}

/** The columns that tell the implied volatility below their price. */
const WITH_VOLATILITY: ReadonlySet<string> = new Set(['markIV', 'bidIV', 'askIV']);

type Line = 'primaryValue' | 'secondaryValue';

/**
 * The fallback catches an empty text as well as a missing one, so a cell is not left blank. It
 * calls a hook, so it must be rendered as a component and not called like a plain function.
 */
const CellText = ({ columnKey, side, line }: CellProps & { line: Line }) =>
  cellTextsOf(useStrike(), columnKey, side)?.[line] || '-';

/**
 * Adds the underlying to the size: 0.5 in a BTC table reads "0.5 BTC". Without a size the dash
 * stands alone, with no unit after it.
 */
function PositionSize({ side }: Pick<CellProps, 'side'>) {
  const { underlying } = useHorizontalTable();
  const size = cellTextsOf(useStrike(), 'pos', side)?.primaryValue;
  return size ? `${size} ${underlying}` : '-';
}

const styles = StyleSheet.create({
  // The width comes from the column's configuration, which also sizes the titles, so a cell stays
  // below its title.
  cell: (width: number) => ({
    alignItems: 'center',
    height: '100%',
    justifyContent: 'center',
    width,
  }),
  /** As high as its letter, over which the bar lies. */
  type: { alignItems: 'center', width: '100%' },
});
