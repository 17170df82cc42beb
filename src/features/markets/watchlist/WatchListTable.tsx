/*
 * Draws the user's favourite contracts as a sortable table. Tickers of the listed contract types
 * are cut down to the favourites, formatted and given a base order; filterFavorites then applies
 * the active sort. Until the profile and the active tab's tickers are there a placeholder stands
 * in, and an empty list draws nothing but is reported to the parent through a callback.
 */
import { useEffect, useMemo } from 'react';
import { ContractType } from '@/config/constants/trading';
import { MARKETS_TAB_INDEX, type MarketsSort } from '@/data/api/markets/marketsStore';
import { useFavorite } from '@/data/api/profile/useFavorite';
import { useProfileQuery } from '@/data/api/profile/useProfileQuery';
import type { RedactedTicker } from '@/data/api/tickers/useProductsRedactedTickerQuery';
import { usePictureChange } from '@/design-system/screen/doubleTaps';
import { useFocusNotifyOnChangeProps } from '@/design-system/screen/useFocusNotifyOnChangeProps';
import { MarketListPlaceholder } from '../market-lists/MarketListPlaceholder';
import { MarketListTable } from '../market-lists/MarketListTable';
import { tickerAllProductsDataFormatter, tickerSorter } from '../market-lists/marketListItems';
import { useMarketTickers } from '../market-lists/useMarketTickers';
import { filterFavorites } from './filterFavorites';

const CONTRACT_TYPES = [
  ContractType.FUTURES,
  ContractType.PERPETUAL_FUTURES,
  ContractType.CALL_OPTIONS,
  ContractType.PUT_OPTIONS,
  ContractType.MOVE_OPTIONS,
];
/**
 * One shared array, so the default keeps its identity between renders. The memo of favorites is
 * not recomputed for it, and the loading check can tell "no tickers yet" from an empty array that
 * has arrived.
 */
const NO_TICKERS: readonly RedactedTicker[] = [];

interface WatchListTableProps {
  sort: MarketsSort;
  setIsWatchListEmpty: (isEmpty: boolean) => void;
}

export function WatchListTable({ sort, setIsWatchListEmpty }: WatchListTableProps) {
  const { activeSortKey, sortDirection } = sort;
  const { data: profile, refetch: refetchProfile } = useProfileQuery();
  const { favoritesIds } = useFavorite();
  const list = useMarketTickers({
    tabIndex: MARKETS_TAB_INDEX.WATCHLIST,
    contractTypes: CONTRACT_TYPES,
    notifyOnChangeProps: useFocusNotifyOnChangeProps(),
  });
  const { tickers = NO_TICKERS, isActiveTab } = list;

  // The exchange sends thousands of contracts: only the user's are made ready for display.
  const favorites = useMemo(() => {
    // includes compares strictly: a product_id of "27" would never match the favourite 27 without
    // Number.
    const own = tickers.filter(({ product_id: id }) => favoritesIds.includes(Number(id)));
    return tickerSorter(tickerAllProductsDataFormatter(own));
  }, [favoritesIds, tickers]);
  // filterFavorites sorts the new array that its own filter returns, so the memoised favorites
  // keep their base order. That order shows again once no known sort key is active.
  const rows = useMemo(
    () => filterFavorites(favoritesIds, favorites, activeSortKey, sortDirection),
    [favoritesIds, favorites, activeSortKey, sortDirection],
  );

  // The next contract moves under the finger that has just removed one.
  usePictureChange(isActiveTab && rows.length);

  // Nobody must read that the watchlist is empty because the exchange does not answer.
  const isLoading = !profile || (isActiveTab && tickers === NO_TICKERS);
  const isEmpty = !isLoading && rows.length === 0;
  // Tells the parent after the render, since its state must not be set during this one. While
  // loading the flag is false.
  useEffect(() => setIsWatchListEmpty(isEmpty), [isEmpty, setIsWatchListEmpty]);

  // Contracts may have been marked elsewhere.
  useEffect(() => {
    if (isActiveTab) void refetchProfile();
  }, [isActiveTab, refetchProfile]);

  if (isLoading) return <MarketListPlaceholder testID="watchlist-table-loader" />;
  if (isEmpty) return null;
  return (
    <MarketListTable
      rows={rows}
      sort={sort}
      isRefreshing={list.isRefetching}
      onRefresh={() => {
        void list.refetchProducts();
        void refetchProfile();
      }}
      testID="watch-list-table"
    />
  );
}
