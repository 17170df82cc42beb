/*
 * Holds the text of the search field and gathers what the search screen shows for it. Typing
 * changes `query` at once and `searchQuery` only after a pause, and it is the latter that drives
 * the request and the validity checks. The answer is then grouped and counted, while top gainers
 * and recent searches fill the screen before there is a search. Leaving the search clears both
 * texts first.
 */
import { useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { VALID_SEARCH_QUERY } from '@/calculations/format/inputRules';
import { useDebounceFn } from '@/calculations/hooks/useDebounceFn';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { SORT_ORDER } from '@/config/constants/trading';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useFuturesMarketQuery } from '@/data/api/markets/marketQueries';
import { MARKET_FILTER } from '@/data/api/markets/marketRows';
import { MARKETS_SORT_KEY } from '@/data/api/markets/marketSortKeys';
import {
  type SearchedProduct,
  useRecentSearchQuery,
  useSearchQuery,
} from '@/data/api/markets/searchQueries';
import { useSaveSearchMutation } from '@/data/api/profile/useSaveSearchMutation';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { groupsOf, totalCountOf } from './searchGroups';

/**
 * A new letter within this time restarts the wait: with letters at 0, 200 and 400 ms, one search
 * follows at about 900 ms.
 */
const TYPING_PAUSE_MS = 500;
const TRENDING_CONTRACTS = 6;
/**
 * Kept outside the hook so that each render passes the same object to the query.
 */
const BY_GAIN = { activeSortKey: MARKETS_SORT_KEY.CHANGE, sortDirection: SORT_ORDER.DESCEND };

/** What the user types, and what the exchange finds for it. */
export function useSearchResults() {
  const { source } = (useRoute().params ?? {}) as { source?: string };
  const { goBack, navigate } = useAppNavigation();
  const [query, setQuery] = useState('');
  // What is searched for; it lags behind `query` while the user types.
  const [searchQuery, setSearchQuery] = useState('');
  const { run: searchSoon, cancel } = useDebounceFn(setSearchQuery, TYPING_PAUSE_MS);

  const search = useSearchQuery(searchQuery);
  const result = search.data?.result;
  const { data: gainers } = useFuturesMarketQuery({
    filterBy: MARKET_FILTER.TOP_GAINERS,
    sortConfig: BY_GAIN,
  });
  const recent = useRecentSearchQuery();
  const { isAuthenticated } = useAuthToken();
  const { mutate: saveLastSearch } = useSaveSearchMutation();

  function clearQuery() {
    // What was typed last must not come back under an empty field.
    cancel();
    setQuery('');
    // Set directly, not through the debounced function, so that the old search ends without the
    // pause.
    setSearchQuery('');
  }

  return {
    query,
    // The field needs the text immediately, or typing would seem to lag; only the search waits.
    handleChange(text: string) {
      setQuery(text);
      searchSoon(text);
    },
    clearQuery,
    onCancel: useLatestCallback(() => {
      clearQuery();
      // A search opened from home returns there by name; from anywhere else it steps back to the
      // previous screen.
      if (source === 'home') navigate(MAIN_STACK.HOME);
      else goBack();
    }),
    isSearching: search.isLoading && VALID_SEARCH_QUERY.test(searchQuery),
    /** Absent without an answer to what is typed, be it too short, refused or no text to search for. */
    searchResults: useMemo(
      () => (result && VALID_SEARCH_QUERY.test(searchQuery) ? groupsOf(result) : undefined),
      [result, searchQuery],
    ),
    totalCount: useMemo(() => (result ? totalCountOf(result) : 0), [result]),
    trendingData: useMemo(
      () =>
        gainers?.slice(0, TRENDING_CONTRACTS).map(
          ({ contract_type, product_id, symbol, price_change }): SearchedProduct => ({
            contract_type,
            product_id,
            symbol,
            change_in_24h: price_change ?? undefined,
          }),
        ) ?? EMPTY_ARRAY,
      [gainers],
    ),
    // The cache keeps them beyond the end of a login.
    recentSearches: (isAuthenticated && recent.data?.result) || EMPTY_ARRAY,
    refetchRecentSearch: recent.refetch,
    saveLastSearch,
  };
}
