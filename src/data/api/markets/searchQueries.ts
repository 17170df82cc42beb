import type { Numeric } from '@/calculations/numeric';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { useApiQuery } from '../requests/useApiQuery';

export interface SearchedProduct {
  product_id: number;
  symbol: string;
  contract_type: string;
  /** In percent */
  change_in_24h?: Numeric;
  turnover_usd?: Numeric;
}

/** By contract type. `count` tells all matches; `products` may hold fewer. */
export type SearchResult = Record<string, { count: number; products: SearchedProduct[] }>;

/** Searches from the second character on. In an address ".." would name another path. */
export const useSearchQuery = (searchText: string) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.SEARCH, searchText],
    enabled: searchText.length > 1 && searchText !== '..',
    request: (http, { signal }) =>
      http.get<Reply<SearchResult>>(`${PRODUCTS_API.search}/${encodeURIComponent(searchText)}`, {
        signal,
      }),
  });

/** The symbols that the user looked at last. */
export const useRecentSearchQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.RECENT_SEARCH],
    needsLogin: true,
    request: (http, { signal }) =>
      http.get<Reply<string[]>>(PRODUCTS_API.recentProductSearch, { signal }),
  });
