import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import {
  type BalancesReply,
  type BalanceUpdate,
  balanceJournal,
  withBalanceUpdate,
} from './balanceUpdates';

/** Writes an update over the cached balances, if there are any. */
export function balanceQueryCacheUpdater(queryClient: QueryClient, update: BalanceUpdate) {
  const queryKey = [CACHE_KEYS.BALANCES];
  balanceJournal.add(update);
  queryClient.setQueryData<BalancesReply>(
    queryKey,
    (cached) => cached && withBalanceUpdate(cached, update),
    // One fresh row does not make the rest of the reply fresh.
    { updatedAt: queryClient.getQueryState(queryKey)?.dataUpdatedAt },
  );
}

export function useBalancesQueryUpdater() {
  const queryClient = useQueryClient();
  return useCallback(
    (update: BalanceUpdate) => balanceQueryCacheUpdater(queryClient, update),
    [queryClient],
  );
}
