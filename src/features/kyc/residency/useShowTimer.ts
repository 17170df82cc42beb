import type { Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';
import { timeLeftTexts } from './deadline';

const TICK_MS = 1000;

/** The time left until a deadline. */
export function useShowTimer(endDate: Dayjs) {
  // Callers make a new date at each draw.
  const end = endDate.valueOf();
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, []);
  return timeLeftTexts(end - now);
}
