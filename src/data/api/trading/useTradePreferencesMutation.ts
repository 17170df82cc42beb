/*
 * Saves changed trade preferences and keeps their cached record in step. The PUT runs inside
 * `settledByReading`, which can read the preferences and compare them with the change when the
 * answer leaves the outcome open. A successful reply goes into the cache first; the refresh
 * follows after success and failure alike.
 */
import { type MutationMeta, useQueryClient } from '@tanstack/react-query';
import { USER_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { fetchTradePreferences, type TradePreferences } from '../profile/useTradePreferencesQuery';
import { refreshAfterWrite } from '../requests/refreshAfterWrite';
import type { Reply } from '../requests/reply';
import { holdsChange, settledByReading } from '../requests/settledByReading';
import { useApiMutation } from '../requests/useApiMutation';
import { withRecord } from '../requests/withRecord';

/** Takes only what changes. */
export function useTradePreferencesMutation(meta?: MutationMeta) {
  const queryClient = useQueryClient();
  const queryKey = [CACHE_KEYS.TRADE_PREFERENCE];
  return useApiMutation({
    meta,
    mutationKey: [MUTATION_KEYS.TRADE_PREFERENCE],
    request: (http, change: Partial<TradePreferences>) =>
      settledByReading(
        http.put<Reply<TradePreferences>>(USER_API.tradingPreferences, change).then(withRecord),
        () => fetchTradePreferences(http),
        ({ data }) => holdsChange(data.result, change),
      ),
    // Replaces the whole cached reply, so it must hold a full record and not just the change.
    // TanStack Query runs this before `onSettled`, so the new values show before the refresh ends.
    onSuccess: (reply) => queryClient.setQueryData(queryKey, reply),
    onSettled: (_reply, failure) => refreshAfterWrite(queryClient, queryKey, failure),
  });
}
