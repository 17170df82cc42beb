/*
 * Adapts the general symbol channel to mark prices. Symbols go out with the prefix `MARK:`, and
 * each message comes back as an update keyed by product id, the key of the store.
 */
import type { Numeric } from '@/calculations/numeric';
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import type { SocketMessage } from '../connection/socketFrames';
import { type SymbolSubscription, useSymbolChannel } from '../market-channels/useSymbolChannel';
import type { MarkPriceUpdate } from './markPriceStore';

interface MarkPriceSubscription extends SymbolSubscription {
  updater?: (update: MarkPriceUpdate) => void;
}

export function useMarkPriceSubscription({ symbols, updater, ...options }: MarkPriceSubscription) {
  // `options` is spread first, so the name and the prefixed symbols set here win.
  useSymbolChannel({
    ...options,
    name: SOCKET_CHANNEL.MARK_PRICE,
    symbols: formatMarkPriceSymbol(symbols),
    onMessage({ product_id, price, best_ask, best_bid }: SocketMessage) {
      const id = Number(product_id);
      // An absent or unreadable id becomes NaN and is dropped together with 0. The price is not
      // tested: text that is no number is passed on as NaN.
      if (!id) return;
      updater?.({
        product_id: id,
        mark_price: Number(price),
        best_ask: best_ask as Numeric | undefined,
        best_bid: best_bid as Numeric | undefined,
      });
    },
  });
}

export const formatMarkPriceSymbol = (symbols: readonly string[]) =>
  symbols.map((symbol) => `MARK:${symbol}`);
