/*
 * Fetches the asset list into one cache entry, which the components that use this hook share.
 */
import type { Asset } from '@/calculations/records';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { rowWith, withRows } from '../requests/withRows';

export const useAssetsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.ASSETS],
    refetchInterval: untilThere,
    // Handing on the signal lets a cancelled query end its HTTP request as well.
    request: (http, { signal }) =>
      http
        .get<Reply<Asset[]>>(PRODUCTS_API.assets, { signal })
        .then(withRows(rowWith('id', 'symbol'))),
  });
