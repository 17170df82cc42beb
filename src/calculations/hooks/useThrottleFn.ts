import { throttle } from 'es-toolkit/function/throttle';
import { useMemo } from 'react';

import { useLatest } from './useLatest';

/** `run` calls the newest `fn` at once, then at most every `wait` milliseconds. */
export function useThrottleFn<Args extends unknown[]>(fn: (...args: Args) => void, wait = 500) {
  const latest = useLatest(fn);
  const run = useMemo(
    () => throttle((...args: Args) => latest.current(...args), wait),
    [latest, wait],
  );
  return { run };
}
