import type { Numeric } from '@/calculations/numeric';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';

interface ProductLeverage {
  leverage?: Numeric;
}

/** The user's leverage on one product. Spot products have none: their readers skip it. */
export const useLeverageQuery = (productId: number, skip: boolean) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.LEVERAGE, productId],
    needsLogin: true,
    enabled: !skip,
    refetchInterval: untilThere,
    request: (http, { signal }) =>
      http.get<Reply<ProductLeverage>>(PRODUCTS_API.leverage(productId), { signal }),
  });
