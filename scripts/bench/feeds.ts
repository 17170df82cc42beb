import { useTickerStore, watchTicker } from '../../src/data/api/tickers/tickerStore';
import { openPositions } from '../../src/data/socket/account/openPositions';
import {
  positionBurst,
  usePrivateChannelsStore,
} from '../../src/data/socket/account/positionsAndOrdersStore';
import { markPriceBurst, markPrices } from '../../src/data/socket/mark-price/markPriceStore';
import { tickerBurst } from '../../src/data/socket/ticker/tickerBurst';

/** One channel of the live feed. Its symbols are numbered from 0. */
export interface Feed {
  name: string;
  /** The text of a frame that carries this price. */
  frame(symbol: number, price: string): string;
  /** Calls back with the price after each write that may have changed it. */
  subscribe(symbol: number, onPrice: (price: unknown) => void): () => void;
  /** Writes what waits, as the client does by itself a moment later. */
  flush(): void;
  /** Leaves the stores as they are when nothing but so many symbols is known. */
  reset(symbols: number): void;
}

const idOf = (symbol: number) => 1000 + symbol;
const nameOf = (symbol: number) => `COIN${symbol}USD`;

const position = (symbol: number, price: string) => ({
  product_id: idOf(symbol),
  product_symbol: nameOf(symbol),
  size: 70,
  entry_price: price,
  margin: '666',
  margin_mode: 'isolated',
  auto_topup: false,
});

export const FEEDS: readonly Feed[] = [
  {
    name: 'mark prices',
    frame: (symbol, price) =>
      JSON.stringify({
        type: 'mark_price',
        product_id: idOf(symbol),
        price,
        best_bid: price,
        best_ask: price,
      }),
    subscribe: (symbol, onPrice) =>
      markPrices.watch(idOf(symbol), () => onPrice(markPrices.get(idOf(symbol))?.best_bid)),
    flush: markPriceBurst.flush,
    reset: markPrices.clear,
  },
  {
    name: 'tickers',
    frame: (symbol, price) =>
      JSON.stringify({
        type: 'v2/ticker',
        symbol: nameOf(symbol),
        product_id: idOf(symbol),
        contract_type: 'perpetual_futures',
        mark_price: price,
        spot_price: price,
        open: 94500,
        high: 96800,
        low: 94210,
        close: 96010,
        volume: 12850.4,
        turnover_usd: 1233638400,
        oi_value_usd: '412500000',
        quotes: { best_bid: price, best_ask: price },
      }),
    subscribe: (symbol, onPrice) =>
      watchTicker(nameOf(symbol), () =>
        onPrice(useTickerStore.getState().tickerMessageBySymbol.get(nameOf(symbol))?.mark_price),
      ),
    flush: tickerBurst.flush,
    reset: () => useTickerStore.setState(useTickerStore.getInitialState()),
  },
  {
    name: 'positions',
    frame: (symbol, price) =>
      JSON.stringify({ type: 'positions', action: 'update', ...position(symbol, price) }),
    subscribe: (symbol, onPrice) =>
      openPositions.watch(idOf(symbol), () =>
        onPrice(openPositions.get(idOf(symbol))?.entry_price),
      ),
    flush: positionBurst.flush,
    // Only positions that the client knows can be updated.
    reset: (symbols) =>
      usePrivateChannelsStore.getState().setPositions({
        action: 'snapshot',
        result: Array.from({ length: symbols }, (_, symbol) => position(symbol, '0')),
      }),
  },
];
