import { focusManager, hashKey, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

/**
 * Polling that starts again, with its screen or with the whole client, begins with the request that is
 * overdue. The cache itself first waits for a whole interval, in which a user who comes back would read
 * the prices of hours ago.
 */
export function useOverduePoll(queryKey: QueryKey, intervalMs: unknown) {
  const queryClient = useQueryClient();
  const hash = typeof intervalMs === 'number' ? hashKey(queryKey) : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the hash stands for the key
  useEffect(() => {
    if (typeof intervalMs !== 'number') return;
    const askIfOverdue = () => {
      const { dataUpdatedAt = 0, errorUpdatedAt = 0 } = queryClient.getQueryState(queryKey) ?? {};
      const answeredAt = Math.max(dataUpdatedAt, errorUpdatedAt);
      if (answeredAt === 0 || Date.now() - answeredAt < intervalMs) return;
      void queryClient.refetchQueries({ queryKey, exact: true }, { cancelRefetch: false });
    };
    askIfOverdue();
    return focusManager.subscribe((isInFront) => {
      if (isInFront) askIfOverdue();
    });
  }, [hash, intervalMs, queryClient]);
}
