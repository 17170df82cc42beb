/*
 * Fetches the option chain of one underlying, for one expiry or for all, and passes the reply on
 * without laying it out. The expiry becomes text first; that text is part of the cache key, while
 * the request leaves the settlement time out when it says All.
 */
import { keepPreviousData } from '@tanstack/react-query';
import type { OptionsChainRow } from '@/calculations/records';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { useApiQuery } from '../requests/useApiQuery';
import { refetchInterval } from '../tickers/refetchInterval';
import { TShapeViewFilter } from './optionsChainViews';
import { type SettlementTime, settlementParameter, settlementText } from './settlementTime';

export type OptionsChainReply = Reply<{ chain?: OptionsChainRow[] }[]>;

interface ChainOptions {
  assetSymbol?: string;
  settleMentTime?: SettlementTime;
  pollApi?: boolean;
  view?: string;
}

/** The chain as the exchange sends it. */
export function useOptionsChainQuery({
  assetSymbol,
  settleMentTime,
  pollApi,
  view = TShapeViewFilter.ALL,
}: ChainOptions) {
  // A date and its ISO text give the same key here. Null or empty text, as from an invalid date,
  // keeps the query from running.
  const time = settlementText(settleMentTime);

  return useApiQuery({
    queryKey: [CACHE_KEYS.OPTIONS_CHAIN, assetSymbol, time],
    enabled: Boolean(assetSymbol && time),
    refetchInterval: refetchInterval(pollApi),
    refetchOnWindowFocus: true,
    placeholderData: keepPreviousData,
    request: (http, { signal }) =>
      http.get<OptionsChainReply>(PRODUCTS_API.optionsChain, {
        params: { asset_symbol: assetSymbol, view, settlement_time: settlementParameter(time) },
        signal,
      }),
  });
}
