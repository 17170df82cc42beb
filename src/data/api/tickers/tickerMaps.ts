import type { Numeric } from '@/calculations/numeric';
import type { Greeks, Quotes, Ticker } from '@/calculations/records';

/** The newest market data, by symbol or by product id. */
export interface TickerMaps {
  tickerMessageBySymbol: ReadonlyMap<string, Ticker>;
  quotesBySymbol: ReadonlyMap<string, Quotes>;
  oiValueUSDById: ReadonlyMap<number, Numeric>;
  greeksById: ReadonlyMap<number, Greeks>;
}

export const NO_TICKERS: TickerMaps = {
  tickerMessageBySymbol: new Map(),
  quotesBySymbol: new Map(),
  oiValueUSDById: new Map(),
  greeksById: new Map(),
};

/** The maps with these tickers entered in order. What a ticker lacks stays as it was. */
export function withTickers(maps: TickerMaps, tickers: readonly Partial<Ticker>[]): TickerMaps {
  const messages = copyOnWrite(maps.tickerMessageBySymbol);
  const quotes = copyOnWrite(maps.quotesBySymbol);
  const openInterest = copyOnWrite(maps.oiValueUSDById);
  const greeks = copyOnWrite(maps.greeksById);

  for (const ticker of tickers) {
    const { symbol, product_id: id } = ticker;
    if (symbol) {
      messages.set(symbol, ticker as Ticker);
      if (ticker.quotes) quotes.set(symbol, ticker.quotes);
    }
    if (id !== undefined && id !== null) {
      // The number 0 stands for "not known"; a real zero comes as text.
      if (ticker.oi_value_usd) openInterest.set(id, ticker.oi_value_usd);
      if (ticker.greeks) greeks.set(id, ticker.greeks);
    }
  }

  return {
    tickerMessageBySymbol: messages.result(),
    quotesBySymbol: quotes.result(),
    oiValueUSDById: openInterest.result(),
    greeksById: greeks.result(),
  };
}

/** One copy for all writes, and none without a write. */
function copyOnWrite<Key, Value>(map: ReadonlyMap<Key, Value>) {
  let copy: Map<Key, Value> | undefined;
  return {
    set(key: Key, value: Value) {
      copy ??= new Map(map);
      copy.set(key, value);
    },
    result: (): ReadonlyMap<Key, Value> => copy ?? map,
  };
}
