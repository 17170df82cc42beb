import { useEffect, useState } from 'react';

const TICK_MS = 1000;

/**
 * Counts seconds from `start` down to 0 while active, then calls `onDone(false)` and stands at `start`
 * again. Pass a stable `onDone`: a new one restarts the running second.
 */
export function useCountdown(start: number, onDone: (active: boolean) => void, active: boolean) {
  const [count, setCount] = useState(start);

  useEffect(() => {
    if (count === 0) {
      onDone(false);
      setCount(start);
    } else if (active && count > 0) {
      const startedAt = Date.now();
      const tick = setTimeout(() => {
        // Phones stop the clock of an app that is left, for one that shows the code by mail, say.
        const ticks = Math.max(1, Math.floor((Date.now() - startedAt) / TICK_MS));
        setCount(Math.max(0, count - ticks));
      }, TICK_MS);
      return () => clearTimeout(tick);
    }
  }, [start, count, active, onDone]);

  return count;
}
