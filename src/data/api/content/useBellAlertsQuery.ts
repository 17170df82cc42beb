/*
 * Loads the bell alerts of a logged-in user, checks their rows for both dates, and counts them as
 * fresh for five minutes (300,000 ms).
 */
import { USER_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { useApiQuery } from '../requests/useApiQuery';
import { rowWith, withRows } from '../requests/withRows';

export interface BellAlert {
  start_date: string;
  end_date: string;
}

export const useBellAlertsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.BELL_ALERTS],
    needsLogin: true,
    staleTime: 300_000,
    request: (http, { signal }) =>
      http
        .get<Reply<BellAlert[]>>(USER_API.bellAlerts, { signal })
        .then(withRows(rowWith('start_date', 'end_date'))),
  });
