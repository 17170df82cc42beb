import { MutationCache, QueryCache, QueryClient } from '@tanstack/react-query';
import {
  handleMutationFailure,
  handleMutationSuccess,
  handleQueryFailure,
  handleQuerySuccess,
} from './requestFailures';

export const mutationCache = new MutationCache({
  onError: (failure, _variables, _context, mutation) =>
    handleMutationFailure(failure, mutation.options.mutationKey, mutation.meta),
  onSuccess: (_data, _variables, _context, mutation) =>
    handleMutationSuccess(mutation.options.mutationKey),
});

/** What comes and goes with an answer would otherwise ask for one that fails without a pause. */
const FAILED_ANEW_AFTER_MS = 5000;

/** The one home of server data. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError: (failure, query) => handleQueryFailure(failure, query.queryKey),
    onSuccess: (_data, query) => handleQuerySuccess(query.queryKey),
  }),
  mutationCache,
  defaultOptions: {
    queries: {
      staleTime: 180_000,
      retry: false,
      retryOnMount: ({ state }) => Date.now() - state.errorUpdatedAt >= FAILED_ANEW_AFTER_MS,
      refetchOnWindowFocus: false,
    },
  },
});
