import { useEffect } from 'react';

import { useLatest } from './useLatest';

/** Calls back every `delay` milliseconds; without a delay it stands still. */
export function useInterval(callback: () => void, delay?: number | null) {
  const latest = useLatest(callback);
  useEffect(() => {
    if (delay === undefined || delay === null) return;
    const timer = setInterval(() => latest.current(), delay);
    return () => clearInterval(timer);
  }, [delay, latest]);
}
