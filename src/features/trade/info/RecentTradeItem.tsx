/*
 * Draws the recent trades table one line at a time. The header and the trades both go through Row,
 * which matches cells to column widths by position, so their columns line up. A trade's cells are
 * derived from its price movement, size, time and buyer role.
 */
import { View } from 'react-native';
import { getTimeHMS } from '@/calculations/dates/dateTime';
import type { Numeric } from '@/calculations/numeric';
import type { RecentTrade } from '@/calculations/order-book/recentTrades';
import { getSizeInUnderlyingTerms, getTakerSide } from '@/calculations/products/payoff';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { LegacyText, type LegacyTextColor } from '@/design-system/text/LegacyText';

/**
 * Also used by the full-screen list to compute offsets without measuring, so a row has to be
 * exactly this high.
 */
export const TRADE_HEIGHT = 20;

interface CellProps {
  text: string | null | undefined;
  color: LegacyTextColor;
}

/** Price, size, time and taker. */
function Row({ cells, isHeader = false }: { cells: readonly CellProps[]; isHeader?: boolean }) {
  return (
    <View style={ROW}>
      {cells.map(({ text, color }, column) => (
        <LegacyText
          // biome-ignore lint/suspicious/noArrayIndexKey: the columns never change.
          key={column}
          color={color}
          style={COLUMNS[column]}
          truncate
          variant={isHeader ? 'b4Regular' : 'b3Regular'}
        >
          {text ?? '-'}
        </LegacyText>
      ))}
    </View>
  );
}

export const RecentTradesHeader = ({ sizeSymbol }: { sizeSymbol?: string }) => {
  // The order has to match the cells of RecentTradeItem and the entries of COLUMNS.
  const titles = ['Price', sizeSymbol ? `Size (${sizeSymbol})` : 'Size', 'Time', 'Taker'];
  return <Row cells={titles.map((text) => ({ text, color: 'subText' }))} isHeader />;
};

interface RecentTradeItemProps {
  item: RecentTrade;
  contractType?: string;
  contractValue?: Numeric;
  minimumPrecision?: Numeric;
}

/**
 * The contract's fields are collected by the rest parameter and passed on whole with the trade's
 * size, which is converted to underlying terms.
 */
export const RecentTradeItem = typedMemo(function RecentTradeItem({
  item,
  ...contract
}: RecentTradeItemProps) {
  const takerSide = getTakerSide(item.buyer_role);
  // Only a price marked "down" is red; a rise, an unchanged price and an unmarked one all take the
  // success colour. For the taker it is the other way round: only "B" gets the success colour.
  return (
    <Row
      cells={[
        { text: String(item.price), color: item.price_movement === 'down' ? 'error' : 'success' },
        { text: getSizeInUnderlyingTerms({ ...contract, size: item.size }), color: 'textPrimary' },
        { text: getTimeHMS(item.datetime), color: 'textPrimary' },
        { text: takerSide, color: takerSide === 'B' ? 'success' : 'error' },
      ]}
    />
  );
});

const ROW = { alignItems: 'center', flexDirection: 'row', height: TRADE_HEIGHT } as const;

/**
 * One entry for each cell of Row, by index. The shares add up to 1, so the four columns fill the
 * row.
 */
const COLUMNS = [
  { flex: 0.28, textAlign: 'left' },
  { flex: 0.27, textAlign: 'center' },
  { flex: 0.27, textAlign: 'center' },
  { flex: 0.18, textAlign: 'right' },
] as const;
