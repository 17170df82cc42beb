import { create } from 'zustand';

/** The tabs of the markets screen, in their order. */
export const MARKETS_TAB_INDEX = {
  WATCHLIST: 0,
  FUTURES: 1,
  OPTIONS: 2,
  SPOT: 3,
  MOVE: 4,
  ANALYTICS: 5,
} as const;

interface MarketsState {
  activeMarketsTabIndex: number;
  setActiveMarketsTabIndex(index: number | ((current: number) => number)): void;
}

/** What the markets screen shows. Other screens choose its tab before they open it. */
export const useMarketsStore = create<MarketsState>((set) => ({
  activeMarketsTabIndex: MARKETS_TAB_INDEX.FUTURES,
  setActiveMarketsTabIndex: (index) =>
    set(({ activeMarketsTabIndex }) => ({
      activeMarketsTabIndex: typeof index === 'function' ? index(activeMarketsTabIndex) : index,
    })),
}));
