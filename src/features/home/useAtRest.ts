import { useEffect, useState } from 'react';
import { touchStarts } from '@/design-system/screen/touchStarts';
import { scrollMoves } from './scrollMoves';

const REST_MS = 1000;
/** So long nobody has aimed at anything yet. */
const FIRST_GLANCE_MS = 500;

/**
 * Follows a value, but holds each change back until the screen has been left alone for a moment. For
 * what pushes the page down when it comes: a finger on its way would meet something else. Only what
 * comes right after the first drawing changes at once.
 */
export function useAtRest<Value>(value: Value): Value {
  const [shown, setShown] = useState(value);
  const [firstDrawnAt] = useState(Date.now);
  useEffect(() => {
    if (Object.is(value, shown)) return;
    const change = () => setShown(value);
    if (Date.now() - firstDrawnAt < FIRST_GLANCE_MS) return change();
    let timer = setTimeout(change, REST_MS);
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(change, REST_MS);
    };
    const stopHearing = [touchStarts.subscribe(wait), scrollMoves.subscribe(wait)];
    return () => {
      clearTimeout(timer);
      for (const stop of stopHearing) stop();
    };
  }, [value, shown, firstDrawnAt]);
  return shown;
}
