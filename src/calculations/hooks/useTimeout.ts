import { useEffect } from 'react';

import { useLatest } from './useLatest';

/** Calls back once after `delay` milliseconds; a new delay starts over, none stops the timer. */
export function useTimeout(callback: () => void, delay?: number | null) {
  const latest = useLatest(callback);
  useEffect(() => {
    if (delay === undefined || delay === null) return;
    const timer = setTimeout(() => latest.current(), delay);
    return () => clearTimeout(timer);
  }, [delay, latest]);
}
