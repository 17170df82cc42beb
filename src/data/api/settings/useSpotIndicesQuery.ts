import type { SpotIndex } from '@/calculations/records';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { rowWith, withRows } from '../requests/withRows';

export const useSpotIndicesQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.SPOT_INDICES],
    refetchInterval: untilThere,
    request: (http, { signal }) =>
      http
        .get<Reply<SpotIndex[]>>(PRODUCTS_API.spotIndices, { signal })
        .then(withRows(rowWith('id', 'symbol'))),
  });
