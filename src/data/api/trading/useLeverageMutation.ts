import { useQueryClient } from '@tanstack/react-query';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { fetchLeverage, type LeverageReply } from '../account/useLeverageQuery';
import { settledByReading } from '../requests/settledByReading';
import { useApiMutation } from '../requests/useApiMutation';

export function useLeverageMutation(productId: number) {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.LEVERAGE],
    request: (http, leverage: number) =>
      settledByReading(
        http.post<LeverageReply>(PRODUCTS_API.leverage(productId), { leverage }),
        () => fetchLeverage(http, productId),
        ({ data }) => Number(data.result?.leverage) === leverage,
      ),
    // Also after a failure: the exchange may have changed it although its answer was lost. The caller
    // need not wait for the new values.
    onSettled: () => {
      void queryClient.invalidateQueries({ queryKey: [CACHE_KEYS.LEVERAGE, productId] });
      void queryClient.invalidateQueries({ queryKey: [CACHE_KEYS.BALANCES] });
    },
  });
}
