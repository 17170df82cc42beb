import { keepPreviousData } from '@tanstack/react-query';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useCallback } from 'react';
import { MARKET_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '../http/httpClient';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { rowWith, withRows } from '../requests/withRows';
import { refetchInterval } from '../tickers/refetchInterval';
import {
  generateFuturesData,
  generateOptionsData,
  MARKET_FILTER,
  type MarketListRow,
  type MarketRow,
  type MarketSortConfig,
  processMarketsQueryData,
} from './marketRows';
import { MARKETS_SORT_KEY } from './marketSortKeys';

const POLL_MS = 10_000;
const MOST_TOP_GAINERS = 5;

/** Whether there is anything to show under "new". Once there was not, it stays hidden until a restart. */
export const newProductsConfig = { showNewSection: true };
/** Symbols of the contracts that rose most; always the same list. */
export const topGainers: string[] = [];

interface MarketList {
  /** What the server ranks by, such as "top_gainers" */
  filterBy: string;
  pollApi?: boolean;
  /** Applied to the rows at hand: changing it sends no request */
  sortConfig?: MarketSortConfig;
}

interface OptionsMarketList extends MarketList {
  /** The underlying */
  symbol: string;
}

/** By what the futures of a filter stand; the others go by volume. */
const SORT_KEYS: Readonly<Record<string, string | undefined>> = {
  [MARKET_FILTER.HIGHEST_OI]: MARKETS_SORT_KEY.OI,
  [MARKET_FILTER.TOP_GAINERS]: MARKETS_SORT_KEY.CHANGE,
};

export function useFuturesMarketQuery({ filterBy, pollApi, sortConfig }: MarketList) {
  const usualKey = SORT_KEYS[filterBy] ?? MARKETS_SORT_KEY.VOLUME;
  const { activeSortKey = usualKey, sortDirection } = sortConfig ?? {};

  return useApiQuery({
    queryKey: [CACHE_KEYS.MARKET_FUTURES, filterBy],
    refetchInterval: pollApi ? POLL_MS : untilThere,
    placeholderData: keepPreviousData,
    request: (http, { signal }) => fetchFutures(http, signal, filterBy),
    select: useCallback(
      (data: MarketListRow[]) => generateFuturesData({ data, activeSortKey, sortDirection }),
      [activeSortKey, sortDirection],
    ),
  });
}

async function fetchFutures(http: HttpClient, signal: AbortSignal, filterBy: string) {
  const isNew = filterBy === MARKET_FILTER.NEW;
  const { data } = await http
    .get<Reply<MarketRow[]>>(MARKET_API.futures, {
      params: isNew ? { is_new: true, sort_by: MARKET_FILTER.TOP_GAINERS } : { sort_by: filterBy },
      signal,
    })
    .then(withRows(rowWith('symbol')));
  const rows = processMarketsQueryData(data, filterBy);
  if (isNew && data?.result?.length === 0) newProductsConfig.showNewSection = false;
  if (filterBy === MARKET_FILTER.TOP_GAINERS && rows.length > 0) {
    const symbols = rows.slice(0, MOST_TOP_GAINERS).map((row) => row.symbol);
    if (!isEqual(symbols, topGainers)) topGainers.splice(0, topGainers.length, ...symbols);
  }
  return { data: rows };
}

export const useOptionsMarketQuery = (list: OptionsMarketList) =>
  useOptionsList(CACHE_KEYS.MARKET_OPTIONS, MARKET_API.options, list);

export const useMoveOptionsMarketQuery = (list: OptionsMarketList) =>
  useOptionsList(CACHE_KEYS.MARKET_MOVE_OPTIONS, MARKET_API.moveOptions, list);

function useOptionsList(
  cacheKey: string,
  path: string,
  { filterBy, symbol, pollApi, sortConfig }: OptionsMarketList,
) {
  const { activeSortKey, sortDirection } = sortConfig ?? {};

  return useApiQuery({
    queryKey: [cacheKey, filterBy, symbol],
    refetchInterval: refetchInterval(pollApi, POLL_MS),
    placeholderData: keepPreviousData,
    request: async (http, { signal }) => {
      const params = { sort_by: filterBy, symbol };
      const { data } = await http
        .get<Reply<MarketRow[]>>(path, { params, signal })
        .then(withRows(rowWith('symbol')));
      return { data: processMarketsQueryData(data, filterBy) };
    },
    select: useCallback(
      (data: MarketListRow[]) => generateOptionsData({ data, activeSortKey, sortDirection }),
      [activeSortKey, sortDirection],
    ),
  });
}

export const useCombosMarketQuery = ({
  sortBy,
  pollApi,
  symbol = 'BTC',
}: {
  sortBy?: string;
  pollApi?: boolean;
  symbol?: string;
}) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.MARKET_OPTION_COMBOS, sortBy, symbol],
    refetchInterval: refetchInterval(pollApi, POLL_MS),
    placeholderData: keepPreviousData,
    request: (http, { signal }) =>
      http.get<Reply<MarketRow[]>>(MARKET_API.optionsCombos, {
        params: { sort_by: sortBy, symbol },
        signal,
      }),
  });
