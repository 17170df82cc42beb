import type { SpotIndex } from '@/calculations/records';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { useApiQuery } from '../requests/useApiQuery';
import { withRows } from '../requests/withRows';

export const useSpotIndicesQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.SPOT_INDICES],
    request: (http, { signal }) =>
      http.get<Reply<SpotIndex[]>>(PRODUCTS_API.spotIndices, { signal }).then(withRows),
  });
