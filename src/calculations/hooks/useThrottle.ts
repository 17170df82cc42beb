/*
 * Delays a changed value until the interval since the last renewal is over; a newer value replaces
 * the waiting one.
 */
import { useEffect, useRef, useState } from 'react';

/** The value, renewed at most every `interval` milliseconds. */
export function useThrottle<T>(value: T, interval: number): T {
  const [shown, setShown] = useState(value);
  const [firstShownAt] = useState(() => performance.now());
  const shownAt = useRef(firstShownAt);

  useEffect(() => {
    // With 200 of 500 ms gone the timer waits 300; after a longer pause it waits 0.
    const elapsed = performance.now() - shownAt.current;
    const timer = setTimeout(
      () => {
        shownAt.current = performance.now();
        setShown(() => value);
      },
      Math.max(0, interval - elapsed),
    );
    return () => clearTimeout(timer);
  }, [value, interval]);

  return shown;
}
