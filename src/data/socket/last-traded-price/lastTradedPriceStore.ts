import type { Numeric } from '@/calculations/numeric';
import { createBurst } from '../connection/burst';
import {
  createSymbolStore,
  createSymbolStoreHook,
  useSymbolValue,
} from '../connection/symbolStore';

/** Price texts by contract symbol. */
const lastTradedPrices = createSymbolStore<string, string>();

type LastTradedPrice = readonly [symbol: string, price: Numeric];

function write(prices: readonly LastTradedPrice[]) {
  const texts = new Map<string, string>();
  for (const [symbol, price] of prices) texts.set(symbol, String(Number(price)));
  lastTradedPrices.write(texts);
}

/** What the live feed sends goes through here. */
export const lastTradedPriceBurst = createBurst(write);

/** By contract symbol. Who shows one contract reads it through `useLastTradedPrice`. */
export const useLastTradedPriceStore = createSymbolStoreHook(lastTradedPrices, {
  get lastTradedPrice() {
    return lastTradedPrices.all();
  },
  setLastTradedPrice: (symbol: string, price: Numeric) => write([[symbol, price]]),
  getLastTradedPriceFromSocketBySymbol: lastTradedPrices.get,
});

/** The price text of one contract. Other contracts do not wake the caller. */
export const useLastTradedPrice = (symbol: string) => useSymbolValue(lastTradedPrices, symbol);
