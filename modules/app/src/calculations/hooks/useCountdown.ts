import { useEffect, useState } from 'react';

const TICK_MS = 1000;

/**
 * Counts from `start` down to 0 while active, then calls `onDone(false)` and stands at `start`
 * again. Pass a stable `onDone`: a new one restarts the running second.
 */
export function useCountdown(start: number, onDone: (active: boolean) => void, active: boolean) {
  const [count, setCount] = useState(start);

  useEffect(() => {
    if (count === 0) {
      onDone(false);
      setCount(start);
    } else if (active && count > 0) {
      const tick = setTimeout(() => setCount(count - 1), TICK_MS);
      return () => clearTimeout(tick);
    }
  }, [start, count, active, onDone]);

  return count;
}
