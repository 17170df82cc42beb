import { useEffect, useState } from 'react';

/** True once the condition has held for `wait` milliseconds, false as soon as it no longer does. */
export function useLasting(condition: boolean, wait: number): boolean {
  const [isLasting, setIsLasting] = useState(false);
  useEffect(() => {
    if (!condition) return;
    const timer = setTimeout(() => setIsLasting(true), wait);
    return () => {
      clearTimeout(timer);
      setIsLasting(false);
    };
  }, [condition, wait]);
  return condition && isLasting;
}
