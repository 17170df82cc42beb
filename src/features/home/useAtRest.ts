import { useEffect, useState } from 'react';
import { touchStarts } from '@/design-system/screen/touchStarts';
import { scrollMoves } from './scrollMoves';

const REST_MS = 1000;

/**
 * Follows a value, but holds each change back until the screen has been left alone for a moment. For
 * what pushes the page down when it comes: a finger on its way would meet something else.
 */
export function useAtRest<Value>(value: Value): Value {
  const [shown, setShown] = useState(value);
  useEffect(() => {
    if (Object.is(value, shown)) return;
    const change = () => setShown(value);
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
  }, [value, shown]);
  return shown;
}
