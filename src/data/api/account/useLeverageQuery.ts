/*
 * Gets the user's leverage on a product, either through a cached query for components or through a
 * plain request for code that already holds an http client.
 */
import type { Numeric } from '@/calculations/numeric';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '../http/httpClient';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';

export type LeverageReply = Reply<{ leverage?: Numeric }>;

/** The user's leverage on one product. Spot products have none: their readers skip it. */
export const useLeverageQuery = (productId: number, skip: boolean) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.LEVERAGE, productId],
    needsLogin: true,
    enabled: !skip,
    refetchInterval: untilThere,
    request: (http, { signal }) => fetchLeverage(http, productId, { signal }),
  });

/**
 * Called directly, it brings no cache, login check or repetition; those belong to
 * `useLeverageQuery`. The signal may be left out, and then the caller cannot cancel the request.
 */
export const fetchLeverage = (
  http: HttpClient,
  productId: number,
  { signal }: { signal?: AbortSignal } = {},
) => http.get<LeverageReply>(PRODUCTS_API.leverage(productId), { signal });
