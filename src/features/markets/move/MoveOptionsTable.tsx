/*
 * Fetches the MOVE tickers, turns them into rows and shows them, with a placeholder standing in
 * while there are no tickers. The sort order goes into the request for tickers, while the rows are
 * built from the answer alone. The memo around the table compares `sort` by reference, so a new
 * object with equal values draws it again.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { ContractType, PORTFOLIO_COINS } from '@/config/constants/trading';
import { MARKETS_SORT_KEY } from '@/data/api/markets/marketSortKeys';
import { MARKETS_TAB_INDEX, type MarketsSort } from '@/data/api/markets/marketsStore';
import { testProps } from '@/design-system/layout/testProps';
import { MarketListPlaceholder } from '../market-lists/MarketListPlaceholder';
import { MarketListTable } from '../market-lists/MarketListTable';
import { tickerRedactedDataFormatter, tickerSorter } from '../market-lists/marketListItems';
import { useMarketTickers } from '../market-lists/useMarketTickers';

export const MoveOptionsTable = memo(function MoveOptionsTable({ sort }: { sort: MarketsSort }) {
  const { moveTableData, showLoader, isRefetching, refetchProducts } = useMoveRedacted(sort);
  if (showLoader || isRefetching) return <MarketListPlaceholder testID="move-table-loading" />;
  return (
    <View style={FILL} {...testProps('move-table-container')}>
      <MarketListTable
        rows={moveTableData}
        sort={sort}
        isRefreshing={isRefetching}
        onRefresh={refetchProducts}
        openedEvent={MixPanelEventNames.MOVE_TRADING_VIEW_INITIATED}
        testID="move-table"
      />
    </View>
  );
});

/** Those nearest to the present price come first, as long as the user has not sorted them. */
function useMoveRedacted({ activeSortKey = MARKETS_SORT_KEY.ATM, sortDirection }: MarketsSort) {
  // The default applies only when no sort key is set. The table gets the user's own `sort`
  // instead, so this fallback to ATM is not passed on to it as a chosen column.
  const { tickers, ...list } = useMarketTickers({
    tabIndex: MARKETS_TAB_INDEX.MOVE,
    contractTypes: [ContractType.MOVE_OPTIONS],
    underlying: PORTFOLIO_COINS.BTC,
    sort: { activeSortKey, sortDirection },
  });
  // The rows keep their identity until `tickers` changes, so renders for other reasons do not
  // format and sort again.
  const moveTableData = useMemo(
    () => tickerSorter(tickerRedactedDataFormatter(tickers ?? [])),
    [tickers],
  );
  // Missing tickers mean loading, but an empty list does not: `[]` is truthy, so the table appears
  // with no rows.
  return { ...list, moveTableData, showLoader: !tickers };
}

const FILL = { flex: 1, width: '100%' } as const;
