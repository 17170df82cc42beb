import { useCallback, useSyncExternalStore } from 'react';
import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { createKeyedListeners } from '@/calculations/hooks/keyedListeners';
import type { Ticker } from '@/calculations/records';
import { NO_TICKERS, type TickerMaps, withTickers } from './tickerMaps';

interface TickerState extends TickerMaps {
  updateTickerDataBySymbol(ticker: Ticker): void;
}

export const useTickerStore = create<TickerState>()(() => ({
  ...NO_TICKERS,
  updateTickerDataBySymbol: (ticker) => tickersReceived([ticker]),
}));

/** The live feed sent these. A burst costs one write and wakes only who shows one of its contracts. */
export function tickersReceived(tickers: readonly Ticker[]) {
  useTickerStore.setState((state) => withTickers(state, tickers));
  const contracts = new Set<Contract>();
  for (const { symbol, product_id } of tickers) contracts.add(symbol).add(product_id);
  watchers.wake(contracts);
}

let listedTickers = NO_TICKERS;

/**
 * The exchange listed these. They replace everything in the store, also newer values of the live feed;
 * what an earlier list held and this one lacks stays.
 */
export function tickerMapsGenerator(tickers: readonly Ticker[]) {
  listedTickers = withTickers(listedTickers, tickers);
  useTickerStore.setState(listedTickers);
  watchers.wakeAll();
}

/** Greeks as last listed. The live feed does not change them. */
export const listedGreeksOf = (productId: number) => listedTickers.greeksById.get(productId);

/** A symbol or a product id. */
type Contract = string | number | undefined;
const watchers = createKeyedListeners<Contract>();

/** Calls the listener after each write that brought something of this one contract. */
export const watchTicker = watchers.watch;

/** What `pick` takes from the data of one contract. Other contracts do not wake the caller. */
export function useTickerValue<Value>(
  contract: Contract,
  pick: (maps: TickerMaps) => Value,
): Value {
  const subscribe = useCallback(
    (listener: () => void) => watchTicker(contract, listener),
    [contract],
  );
  const pickUnlessEqual = useShallow(pick);
  const read = () => pickUnlessEqual(useTickerStore.getState());
  return useSyncExternalStore(subscribe, read, read);
}
