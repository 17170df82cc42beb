import { useQueryClient } from '@tanstack/react-query';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import type { Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';

export function useLeverageMutation(productId: number) {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.LEVERAGE],
    request: (http, leverage: number) =>
      http.post<Reply>(PRODUCTS_API.leverage(productId), { leverage }),
    // Also after a failure: the exchange may have changed it although its answer was lost. The caller
    // need not wait for the new values.
    onSettled: () => {
      void queryClient.invalidateQueries({ queryKey: [CACHE_KEYS.LEVERAGE, productId] });
      void queryClient.invalidateQueries({ queryKey: [CACHE_KEYS.BALANCES] });
    },
  });
}
