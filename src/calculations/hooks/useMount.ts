import { useEffect } from 'react';

export function useMount(fn?: () => void) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a later `fn` must not run.
  useEffect(() => {
    fn?.();
  }, []);
}
