import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { Product } from '@/calculations/records';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { ApiError } from '../http/ApiError';
import type { HttpClient } from '../http/httpClient';
import { SLOW_LINE_LIMIT_MS, USUAL_LIMIT_MS } from '../http/timeLimits';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { withRows } from '../requests/withRows';
import {
  futuresProducts,
  futuresProductTags,
  isProduct,
  productChanged,
  productsListed,
  spotProducts,
} from './productCatalogue';

/** The lists are always the same ones: a new record around them tells that they changed. */
export interface ProductLists {
  futuresProductTags: readonly string[];
  futuresProducts: readonly Product[];
  spotProducts: readonly Product[];
}

const queryKey = [CACHE_KEYS.PRODUCTS_REDACTED];

/** Keeps the catalogue of contracts; with `enabled` off it only watches what is cached. */
export const useProductsRedactedQuery = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useApiQuery({
    queryKey,
    enabled,
    refetchInterval: untilThere,
    request: async (http, { signal }) => ({ data: await fetchRedactedProducts(http, signal) }),
    // Compared by content, the new record would count as the old one.
    structuralSharing: false,
  });

export async function fetchRedactedProducts(
  http: HttpClient,
  signal?: AbortSignal,
): Promise<ProductLists> {
  const ask = (timeout: number) =>
    http.get<Reply<Product[]>>(PRODUCTS_API.productsRedacted, { signal, timeout });
  const { data } = await ask(USUAL_LIMIT_MS)
    .catch((failure) => {
      // An answer that got lost comes soon now. One that is only slow gets the time it needs.
      if (failure instanceof ApiError && failure.isLate) return ask(SLOW_LINE_LIMIT_MS);
      throw failure;
    })
    .then(withRows(isProduct));
  productsListed(data.result ?? []);
  return { futuresProductTags, futuresProducts, spotProducts };
}

/** Enters a contract that the live feed sent, and tells the readers of the cached lists. */
export function productQueryCacheUpdater(queryClient: QueryClient, product: Product) {
  productChanged(product);
  queryClient.setQueryData<ProductLists>(
    queryKey,
    (cached) => cached && { ...cached, futuresProductTags, futuresProducts },
    // One fresh contract does not make the rest of the catalogue fresh.
    { updatedAt: queryClient.getQueryState(queryKey)?.dataUpdatedAt },
  );
}

export function useProductQueryUpdater() {
  const queryClient = useQueryClient();
  return useCallback(
    (product: Product) => productQueryCacheUpdater(queryClient, product),
    [queryClient],
  );
}
