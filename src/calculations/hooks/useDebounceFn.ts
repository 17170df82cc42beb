import { debounce } from 'es-toolkit/function/debounce';
import { useMemo } from 'react';

import { useLatest } from './useLatest';
import { useUnmount } from './useUnmount';

/** `run` calls the newest `fn` once `wait` milliseconds have passed without another `run`. */
export function useDebounceFn<Args extends unknown[]>(fn: (...args: Args) => void, wait = 1000) {
  const latest = useLatest(fn);
  const debounced = useMemo(
    () => debounce((...args: Args) => latest.current(...args), wait),
    [latest, wait],
  );
  useUnmount(debounced.cancel);

  return { run: debounced, cancel: debounced.cancel, flush: debounced.flush };
}
