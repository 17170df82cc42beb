import { keepPreviousData, type NotifyOnChangeProps } from '@tanstack/react-query';
import type { Ticker } from '@/calculations/records';
import { TICKERS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '../http/httpClient';
import { SLOW_LINE_LIMIT_MS } from '../http/timeLimits';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { rowWith, withRows } from '../requests/withRows';
import { refetchInterval } from './refetchInterval';
import { tickerMapsGenerator } from './tickerStore';

const LISTED_TYPES = 'futures,perpetual_futures,put_options,call_options';
const SINGLE_TICKER_POLL_MS = 2500;

/** Fills the ticker store; the query itself only tells that it did. */
export const useTickerQuery = (notifyOnChangeProps?: NotifyOnChangeProps) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.TICKER],
    refetchInterval: untilThere,
    refetchOnWindowFocus: true,
    placeholderData: keepPreviousData,
    notifyOnChangeProps,
    request: fetchTickers,
  });

async function fetchTickers(http: HttpClient, { signal }: { signal: AbortSignal }) {
  const params = { contract_types: LISTED_TYPES };
  const { data } = await http
    .get<Reply<Ticker[]>>(TICKERS_API.allTickers, { params, signal, timeout: SLOW_LINE_LIMIT_MS })
    .then(withRows(rowWith('symbol')));
  tickerMapsGenerator(data.result ?? []);
  return { data: { success: true } };
}

export const useSingleTickerQuery = (symbol: string, shouldPoll = true) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.TICKER_SYMBOL, symbol],
    refetchInterval: refetchInterval(shouldPoll, SINGLE_TICKER_POLL_MS),
    request: (http, { signal }) =>
      http.get<Reply<Ticker>>(TICKERS_API.singleTicker(symbol), { signal }),
  });
