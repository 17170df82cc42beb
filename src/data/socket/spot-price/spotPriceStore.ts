import { createBurst } from '../connection/burst';
import {
  createSymbolStore,
  createSymbolStoreHook,
  useSymbolValue,
} from '../connection/symbolStore';

/** Price texts by index symbol. */
const spotPrices = createSymbolStore<string, string>();

type SpotPrice = readonly [symbol: string, price: number];

function write(prices: readonly SpotPrice[]) {
  const texts = new Map<string, string>();
  for (const [symbol, price] of prices) texts.set(symbol, String(price));
  spotPrices.write(texts);
}

/** What the live feed sends goes through here. */
export const spotPriceBurst = createBurst(write);

/** By index symbol. Who shows one index reads it through `useSpotPrice`. */
export const useSpotPriceStore = createSymbolStoreHook(spotPrices, {
  get spotPrice() {
    return spotPrices.all();
  },
  setSpotPrice: (symbol: string, price: number) => write([[symbol, price]]),
  getSpotPriceFromSocketBySymbol: spotPrices.get,
});

/** The price text of one index. Other indices do not wake the caller. */
export const useSpotPrice = (symbol: string) => useSymbolValue(spotPrices, symbol);
