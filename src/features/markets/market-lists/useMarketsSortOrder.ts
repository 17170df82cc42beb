/*
 * Reads one list's sorting from the markets store and moves it on when a column is pressed.
 */
import { useCallback } from 'react';
import { nextSorting } from '@/calculations/hooks/useSortOrder';
import type { MarketsSortKey } from '@/data/api/markets/marketSortKeys';
import { useMarketsStore } from '@/data/api/markets/marketsStore';

/** How the user sorts one of the lists, kept for as long as the client runs. */
export function useMarketsSortOrder(list: 'futures' | 'move' | 'watchlist') {
  const { activeSortKey, sortDirection } = useMarketsStore((state) => state[list]);

  const handleSortDirection = useCallback(
    (key: MarketsSortKey) => {
      // Read at the time of the press, so the callback needs no sorting among its dependencies and
      // quick presses build on each other.
      const { [list]: sort, setMarketsFilters } = useMarketsStore.getState();
      const next = nextSorting({ key: sort.activeSortKey, direction: sort.sortDirection }, key);
      // Without a direction the key is dropped as well.
      setMarketsFilters(list, next.direction && key, next.direction);
    },
    [list],
  );

  return { activeSortKey, sortDirection, handleSortDirection };
}
