import { useEffect, useState } from 'react';
import { presentLogin } from '@/data/api/session/presentLogin';
import { touchStarts } from '@/design-system/screen/touchStarts';
import { scrollMoves } from './scrollMoves';

const REST_MS = 1000;

/**
 * Follows a value, but holds each change back until the screen has been left alone for a moment. For
 * what pushes the page down when it comes: a finger on its way would meet something else. Nothing of
 * one login is held on to in the next.
 */
export function useAtRest<Value>(value: Value): Value {
  const login = presentLogin();
  const [held, setHeld] = useState({ login, value });
  const shown = held.login === login ? held.value : value;
  useEffect(() => {
    if (held.login !== login) return setHeld({ login, value });
    if (Object.is(value, held.value)) return;
    const change = () => setHeld({ login, value });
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
  }, [value, held, login]);
  return shown;
}
