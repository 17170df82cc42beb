/*
 * Loads the stats under one fixed cache key and, unlike queries with `needsLogin`, before a login
 * too.
 */
import { GENERAL_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { useApiQuery } from '../requests/useApiQuery';

export const useStatsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.STATS],
    request: (http, { signal }) => http.get<Reply>(GENERAL_API.stats, { signal }),
  });
