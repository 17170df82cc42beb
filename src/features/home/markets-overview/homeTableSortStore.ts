import { create } from 'zustand';
import { SORT_ORDER } from '@/config/constants/trading';
import type { MarketsSortKey } from '@/data/api/markets/marketSortKeys';
import type { MarketsSort } from '@/data/api/markets/marketsStore';

interface HomeTableSortState extends MarketsSort {
  actions: {
    /** Rising, then falling, then the list's own order; another column starts anew. */
    handleSortDirection(key: MarketsSortKey): void;
    resetHomeTableSort(): void;
  };
}

const UNSORTED: MarketsSort = { activeSortKey: undefined, sortDirection: undefined };

/** How the user sorts the markets on the home screen. */
export const useHomeTableSortStore = create<HomeTableSortState>((set) => ({
  ...UNSORTED,
  actions: {
    handleSortDirection: (key) =>
      set(({ activeSortKey, sortDirection }) => {
        if (activeSortKey !== key) return { activeSortKey: key, sortDirection: SORT_ORDER.ASCEND };
        if (sortDirection === SORT_ORDER.DESCEND) return UNSORTED;
        return { activeSortKey: key, sortDirection: SORT_ORDER.DESCEND };
      }),
    resetHomeTableSort: () => set((state) => (state.activeSortKey ? UNSORTED : state)),
  },
}));
