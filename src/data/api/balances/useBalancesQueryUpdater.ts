import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { Numeric } from '@/calculations/numeric';
import type { WalletBalance } from '@/calculations/records';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { isNaNum } from '@/config/values/valueTests';
import type { BalancesReply } from './useBalancesQuery';

/** What the live feed tells of one wallet: the fields that changed, and the account's robo equity. */
export interface BalanceUpdate extends Partial<WalletBalance> {
  robo_trading_equity?: Numeric | null;
}

/** Writes an update over the cached balances. Without balances, or without the wallet, it adds none. */
export function balanceQueryCacheUpdater(queryClient: QueryClient, update: BalanceUpdate) {
  const queryKey = [CACHE_KEYS.BALANCES];
  const { robo_trading_equity: roboEquity, ...changes } = update;

  queryClient.setQueryData<BalancesReply>(
    queryKey,
    (cached) =>
      cached && {
        ...cached,
        meta: isNaNum(roboEquity)
          ? cached.meta
          : { ...cached.meta, robo_trading_equity: String(roboEquity) },
        result: cached.result?.map((row) =>
          row.asset_id === changes.asset_id ? { ...row, ...changes } : row,
        ),
      },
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
