import type { QueryClient } from '@tanstack/react-query';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';

/** The server tells the profile in two replies; what is on screen loads again. */
export function markProfilesStale(queryClient: QueryClient) {
  void queryClient.invalidateQueries({ queryKey: [CACHE_KEYS.PROFILE] });
  void queryClient.invalidateQueries({ queryKey: [CACHE_KEYS.USERS_PROFILE] });
}
