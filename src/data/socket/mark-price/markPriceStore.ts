import type { Numeric } from '@/calculations/numeric';
import { createBurst } from '../connection/burst';
import {
  createSymbolStore,
  createSymbolStoreHook,
  useSymbolValue,
} from '../connection/symbolStore';

export interface MarkPriceEntry {
  mark_price: number;
  best_ask: Numeric | undefined;
  best_bid: Numeric | undefined;
}

export interface MarkPriceUpdate extends MarkPriceEntry {
  product_id: number;
}

export const markPrices = createSymbolStore<number, MarkPriceEntry>();

function write(updates: readonly MarkPriceUpdate[]) {
  const entries = new Map<number, MarkPriceEntry>();
  for (const { product_id, mark_price, best_ask, best_bid } of updates) {
    entries.set(product_id, { mark_price, best_ask, best_bid });
  }
  markPrices.write(entries);
}

/** What the live feed sends goes through here. */
export const markPriceBurst = createBurst(write);

/** By product id. Who shows one contract reads it through `useMarkPrice`. */
export const useMarkPriceStore = createSymbolStoreHook(markPrices, {
  get markPrice() {
    return markPrices.all();
  },
  setMarkPrice: (update: MarkPriceUpdate) => write([update]),
  resetMarkPrice() {
    markPriceBurst.discard();
    markPrices.clear();
  },
  getMarkPriceObjectById: markPrices.get,
});

/** What `select` takes from one contract's prices. Other contracts do not wake the caller. */
export const useMarkPrice = <Selected>(
  productId: number,
  select: (entry: MarkPriceEntry | undefined) => Selected,
) => useSymbolValue(markPrices, productId, select);
