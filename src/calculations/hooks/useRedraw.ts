import { useReducer } from 'react';
import { useInterval } from './useInterval';

/** Draws the component anew at this pace, for what depends on the clock. */
export function useRedraw(everyMs: number) {
  const [, drawAnew] = useReducer((times: number) => times + 1, 0);
  useInterval(drawAnew, everyMs);
}
