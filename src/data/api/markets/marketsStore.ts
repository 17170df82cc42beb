import { create } from 'zustand';
import { PORTFOLIO_COINS, SORT_ORDER, type SortOrder } from '@/config/constants/trading';
import { MARKETS_SORT_KEY, type MarketsSortKey } from './marketSortKeys';

/** The tabs of the markets screen, in their order. */
export const MARKETS_TAB_INDEX = {
  WATCHLIST: 0,
  FUTURES: 1,
  OPTIONS: 2,
  SPOT: 3,
  MOVE: 4,
  ANALYTICS: 5,
} as const;

/** Absent values leave the order of a list to the list. */
export interface MarketsSort {
  activeSortKey: MarketsSortKey | undefined;
  sortDirection: SortOrder | undefined;
}

interface MarketsLists {
  futures: MarketsSort;
  move: MarketsSort;
  watchlist: MarketsSort;
}

interface MarketsFields extends MarketsLists {
  activeMarketsTabIndex: number;
  /** Which columns the options chain shows on both sides of the strikes. */
  columnType: 'price' | 'oi-vol' | 'greeks';
  /** The view of the options chain. */
  tableType: 't-shape' | 'all' | 'calls' | 'puts';
  /** The settlement time of the chosen options, as the server writes it. */
  activeDate: string | undefined;
  /** The chosen tag of the futures list. */
  activeStripItem: string;
  activeUnderlying: string;
  /** Whether the options chain that loaded last had any rows. */
  isDataExisting: boolean;
}

interface MarketsState extends MarketsFields {
  setActiveMarketsTabIndex(index: number | ((current: number) => number)): void;
  setColumnType(columnType: MarketsFields['columnType']): void;
  setTableType(tableType: MarketsFields['tableType']): void;
  setActiveDate(activeDate: string | undefined): void;
  setActiveStripItem(activeStripItem: string): void;
  setActiveUnderlying(activeUnderlying: string): void;
  setMarketsFilters(
    list: keyof MarketsLists,
    activeSortKey: MarketsSort['activeSortKey'],
    sortDirection: MarketsSort['sortDirection'],
  ): void;
  setIsDataExisting(isDataExisting: boolean): void;
}

const UNSORTED: MarketsSort = { activeSortKey: undefined, sortDirection: undefined };

/** What the markets screen shows, kept for as long as the process. Other screens choose its tab. */
export const useMarketsStore = create<MarketsState>((set) => ({
  activeMarketsTabIndex: MARKETS_TAB_INDEX.FUTURES,
  columnType: 'price',
  tableType: 't-shape',
  activeDate: undefined,
  activeStripItem: 'all',
  activeUnderlying: PORTFOLIO_COINS.BTC,
  futures: { activeSortKey: MARKETS_SORT_KEY.VOLUME, sortDirection: SORT_ORDER.DESCEND },
  move: UNSORTED,
  watchlist: UNSORTED,
  isDataExisting: false,

  setActiveMarketsTabIndex: (index) =>
    set(({ activeMarketsTabIndex }) => ({
      activeMarketsTabIndex: typeof index === 'function' ? index(activeMarketsTabIndex) : index,
    })),
  setColumnType: (columnType) => set({ columnType }),
  setTableType: (tableType) => set({ tableType }),
  setActiveDate: (activeDate) => set({ activeDate }),
  setActiveStripItem: (activeStripItem) => set({ activeStripItem }),
  setActiveUnderlying: (activeUnderlying) => set({ activeUnderlying }),
  setMarketsFilters: (list, activeSortKey, sortDirection) =>
    set({ [list]: { activeSortKey, sortDirection } }),
  setIsDataExisting: (isDataExisting) => set({ isDataExisting }),
}));

export const marketsActiveMarketsTabIndexSelector = (state: MarketsState) =>
  state.activeMarketsTabIndex;
export const marketsColumnTypeSelector = (state: MarketsState) => state.columnType;
export const marketsTableTypeSelector = (state: MarketsState) => state.tableType;
export const marketsActiveDateSelector = (state: MarketsState) => state.activeDate;
export const marketsActiveUnderlyingSelector = (state: MarketsState) => state.activeUnderlying;

/** A horizontal options chain slides sideways itself: one drag must not turn the page as well. */
export const marketsTakesSwipesSelector = (state: MarketsState) =>
  state.activeMarketsTabIndex !== MARKETS_TAB_INDEX.OPTIONS || state.tableType === 't-shape';
