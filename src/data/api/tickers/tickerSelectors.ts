import { useCallback } from 'react';
import { numberOf } from '@/calculations/numeric';
import type { Ticker } from '@/calculations/records';
import { listedGreeksOf, useTickerStore, useTickerValue } from './tickerStore';

function useTicker<Value>(symbol: string, pick: (ticker: Partial<Ticker>) => Value): Value {
  return useTickerValue(symbol, (maps) => pick(maps.tickerMessageBySymbol.get(symbol) ?? {}));
}

/** 0 while it is unknown. */
export const useTickerSpotPriceBySymbol = (symbol: string) =>
  useTicker(symbol, ({ spot_price }) => numberOf(spot_price));

/** The last price and the one of 24 hours before, each 0 while it is unknown. */
export const useTickerOpenCloseValues = (symbol: string) =>
  useTicker(symbol, ({ close, open }) => ({ close: close ?? 0, open: open ?? 0 }));

export const useTickerHighLowValues = (symbol: string) =>
  useTicker(symbol, ({ high, low }) => ({ high, low }));

/** Not a number while it is unknown. */
export const useTickerTurnoverUsd = (symbol: string) =>
  useTicker(symbol, ({ turnover_usd }) => Number(turnover_usd));

/** Not a number while it is unknown. */
export const useTickerVolume = (symbol: string) =>
  useTicker(symbol, ({ volume }) => Number(volume));

export const useTickerMarkPriceBySymbol = (symbol: string) =>
  useTicker(symbol, ({ mark_price }) => mark_price);

export const useTickerContractTypeBySymbol = (symbol: string) =>
  useTicker(symbol, ({ contract_type }) => contract_type);

export const useTickerQuotesBySymbol = (symbol: string) =>
  useTickerValue(symbol, ({ quotesBySymbol }) => quotesBySymbol.get(symbol));

export const useTickerOiUsdValueById = (productId: number) =>
  useTickerValue(productId, ({ oiValueUSDById }) => oiValueUSDById.get(productId));

/** For readers of many symbols: the caller redraws with every ticker. */
export function useTickerSpotPriceBySymbolFn() {
  const tickers = useTickerStore((state) => state.tickerMessageBySymbol);
  return useCallback((symbol: string) => tickers.get(symbol)?.spot_price, [tickers]);
}

/** Greeks of the last list of the exchange, by product id. Does not subscribe. */
export const useTickerGreeksById = () => listedGreeksOf;
