import { LOGOUT_CACHE_CLEAR } from '@/config/query-keys/cacheKeys';
import { queryClient } from '../cache/queryClient';

/** Removes what the cache holds of the user. Prices and contracts stay. */
export function removeLogoutQueries() {
  for (const key of LOGOUT_CACHE_CLEAR) queryClient.removeQueries({ queryKey: [key] });
}

export const useRemoveLogoutQueries = () => ({ removeLogoutQueries });
