import type { QueryClient, QueryKey } from '@tanstack/react-query';
import type { ApiError } from '../http/ApiError';
import { failureKindOf } from '../http/failureKind';

const SECOND_LOOK_MS = 5000;

/** Loads what a write may have changed. One that got no answer can still take effect a little later. */
export function refreshAfterWrite(
  queryClient: QueryClient,
  queryKey: QueryKey,
  failure: ApiError | null,
) {
  const refresh = () => void queryClient.invalidateQueries({ queryKey });
  refresh();
  if (!failure || failureKindOf(failure) === 'refused') return;

  const timer = setTimeout(() => {
    stopWatching();
    refresh();
  }, SECOND_LOOK_MS);
  // What is no longer cached needs no second look.
  const cache = queryClient.getQueryCache();
  const stopWatching = cache.subscribe(({ type }) => {
    if (type !== 'removed' || cache.find({ queryKey })) return;
    clearTimeout(timer);
    stopWatching();
  });
}
