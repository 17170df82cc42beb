import type { Numeric } from '@/calculations/numeric';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { isString } from '@/config/values/valueTests';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { rowsOf, rowWith, withRows } from '../requests/withRows';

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
    refetchInterval: untilThere,
    // Its rows show how prices have changed, and nothing else would renew them.
    staleTime: 0,
    request: (http, { signal }) =>
      http
        .get<Reply<SearchResult>>(`${PRODUCTS_API.search}/${encodeURIComponent(searchText)}`, {
          signal,
        })
        .then(withMatches),
  });

/** Without a match the record is empty. */
function withMatches(reply: { data: Reply<SearchResult> }) {
  const { result } = reply.data;
  rowsOf(result && Object.values(result), rowWith('count', 'products'));
  return reply;
}

/** The symbols that the user looked at last. */
export const useRecentSearchQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.RECENT_SEARCH],
    needsLogin: true,
    request: (http, { signal }) =>
      http
        .get<Reply<string[]>>(PRODUCTS_API.recentProductSearch, { signal })
        .then(withRows(isString)),
  });
