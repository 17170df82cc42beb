import { useEffect } from 'react';

import { useLatest } from './useLatest';

export function useUnmount(fn: () => void) {
  const latest = useLatest(fn);
  useEffect(() => () => latest.current(), [latest]);
}
