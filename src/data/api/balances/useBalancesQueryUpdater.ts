import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { presentLogin } from '../session/presentLogin';
import {
  type BalancesReply,
  type BalanceUpdate,
  balanceJournal,
  withBalanceUpdate,
} from './balanceUpdates';

const queryKey = [CACHE_KEYS.BALANCES];

/** Writes an update over the cached balances, if there are any. */
export function balanceQueryCacheUpdater(queryClient: QueryClient, update: BalanceUpdate) {
  balanceJournal.add(update);
  queryClient.setQueryData<BalancesReply>(
    queryKey,
    (cached) => cached && withBalanceUpdate(cached, update),
    // One fresh row does not make the rest of the reply fresh.
    { updatedAt: queryClient.getQueryState(queryKey)?.dataUpdatedAt },
  );
  fetchNewWallet(queryClient, update.asset_id);
}

/** By asset. The server may go on leaving one out of its list, and updates come every second. */
const missedWallets = new Set<number>();
presentLogin.subscribe(() => missedWallets.clear());

/** A wallet opens with the first deposit or purchase, and only a whole reply tells all about it. */
function fetchNewWallet(queryClient: QueryClient, assetId: number | undefined) {
  const rows = queryClient.getQueryData<BalancesReply>(queryKey)?.result;
  if (!rows || assetId === undefined || missedWallets.has(assetId)) return;
  if (rows.some((row) => row.asset_id === assetId)) return;
  missedWallets.add(assetId);
  void queryClient.invalidateQueries({ queryKey });
}

export function useBalancesQueryUpdater() {
  const queryClient = useQueryClient();
  return useCallback(
    (update: BalanceUpdate) => balanceQueryCacheUpdater(queryClient, update),
    [queryClient],
  );
}
