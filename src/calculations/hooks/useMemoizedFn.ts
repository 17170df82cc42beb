import { useCallback } from 'react';

import { useLatest } from './useLatest';

/** A function that never changes and always calls the newest `fn`, during a render too. */
export function useMemoizedFn<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const latest = useLatest(fn);
  return useCallback((...args: Args): Result => latest.current(...args), [latest]);
}
