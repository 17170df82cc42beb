/*
 * Fetches the list of option expiries and checks its rows before they reach the cache, polling at
 * a fixed pace only when asked to.
 */
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { rowWith, withRows } from '../requests/withRows';

interface OptionsExpiries {
  contract_type: string;
  /** Expiries as date texts, nearest first */
  data: { asset: string; settlement_time: string[] }[];
}

/**
 * Serves twice: as the time a list counts as fresh and as the gap between polls, 90 seconds each.
 */
const FRESH_MS = 90_000;

/** Which options exist, by kind, underlying and expiry. */
export const useOptionsExpiryInfoQuery = (shouldPoll = false) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.OPTIONS_EXPIRY_INFO],
    staleTime: FRESH_MS,
    refetchOnWindowFocus: true,
    refetchInterval: shouldPoll ? FRESH_MS : untilThere,
    request: (http, { signal }) =>
      http
        .get<Reply<OptionsExpiries[]>>(PRODUCTS_API.optionsExpiryInfo, { signal })
        .then(withRows(isExpiries)),
  });

/**
 * An empty list passes, since every holds when there are no rows; null or an entry without a list
 * does not.
 */
const isExpiries = (value: Partial<OptionsExpiries> | null) =>
  Array.isArray(value?.data) && value.data.every(rowWith('asset', 'settlement_time'));
