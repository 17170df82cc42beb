import { create } from 'zustand';
import type { RawBookLevel } from '@/calculations/order-book/orderBook';
import type { PublicTrade } from '@/calculations/order-book/recentTrades';

interface PublicMarket {
  buyLevels: readonly RawBookLevel[];
  sellLevels: readonly RawBookLevel[];
  /** The latest first. */
  trades: readonly PublicTrade[];
}

const NOTHING: PublicMarket = { buyLevels: [], sellLevels: [], trades: [] };

/** Order book and public trades of the selected contract. Whoever opens the trade screen fills it. */
export const usePublicMarketStore = create<PublicMarket>(() => NOTHING);

export const forgetPublicMarket = () => usePublicMarketStore.setState(NOTHING);
