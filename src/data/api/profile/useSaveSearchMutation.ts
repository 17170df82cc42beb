/*
 * Sends the symbol of a contract to the exchange and then marks the cached recent searches as
 * stale, so that lists on show load again.
 */
import { useQueryClient } from '@tanstack/react-query';
import { SEARCH_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import type { Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';

/** Puts a contract among the user's recent searches. */
export function useSaveSearchMutation() {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.SAVE_LAST_PRODUCT_SEARCH],
    request: (http, symbol: string) =>
      http.post<Reply>(SEARCH_API.saveLastProductSearch, { product_symbol: symbol }),
    // Runs after a failure too, as a write without an answer may still have been stored. The
    // reload is not awaited, so it does not hold up the caller.
    onSettled: () => void queryClient.invalidateQueries({ queryKey: [CACHE_KEYS.RECENT_SEARCH] }),
  });
}
