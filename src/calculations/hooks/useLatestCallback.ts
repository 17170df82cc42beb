import { useCallback, useRef } from 'react';

import { useIsomorphicLayoutEffect } from './useIsomorphicLayoutEffect';

/** A function that never changes and calls the `fn` of the last render that was laid out. */
export function useLatestCallback<Args extends unknown[], Result>(fn: (...args: Args) => Result) {
  const held = useRef(fn);
  useIsomorphicLayoutEffect(() => {
    held.current = fn;
  });
  return useCallback((...args: Args): Result => held.current(...args), []);
}
