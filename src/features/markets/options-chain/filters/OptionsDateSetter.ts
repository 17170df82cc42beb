import { memo, useEffect, useReducer } from 'react';
import { TIME_MS } from '@/config/constants/dates';
import { marketsActiveDateSelector, useMarketsStore } from '@/data/api/markets/marketsStore';
import { useListedExpiries } from './useListedExpiries';

const ASK_AGAIN_MS = 5000;

/** Keeps an expiry chosen that exists and has not passed. Draws nothing. */
export const OptionsDateSetter = memo(function OptionsDateSetter() {
  const activeDate = useMarketsStore(marketsActiveDateSelector);
  const isDataExisting = useMarketsStore((state) => state.isDataExisting);
  const { expiries, isFetching, refetch } = useListedExpiries();

  const [first] = expiries;
  const hasExpired = useHasPassed(activeDate);
  // One reply without strikes says nothing against an expiry that is listed and lies ahead.
  const isGood = activeDate && expiries.includes(activeDate) && (isDataExisting || !hasExpired);
  const isFirst = activeDate === first;
  const nextDate = isFetching || isGood || isFirst ? undefined : first;
  useEffect(() => {
    if (nextDate) useMarketsStore.getState().setActiveDate(nextDate);
  }, [nextDate]);

  const hasNothing = !activeDate && !isDataExisting;
  useEffect(() => {
    if (!hasExpired && !hasNothing) return;
    const ask = () => void refetch({ cancelRefetch: false });
    ask();
    // For a moment the exchange may go on listing what has ended.
    if (!hasExpired || isDataExisting || !isFirst) return;
    const timer = setInterval(ask, ASK_AGAIN_MS);
    return () => clearInterval(timer);
  }, [hasExpired, hasNothing, isDataExisting, isFirst, refetch]);

  return null;
});

/** Draws anew at the time itself, so that a chain that ends in front of the user is noticed. */
function useHasPassed(time?: string) {
  const [, drawAnew] = useReducer((times: number) => times + 1, 0);
  const leftMs = time ? Date.parse(time) - Date.now() : 0;
  const isSoon = leftMs > 0 && leftMs < TIME_MS.DAY;
  useEffect(() => {
    if (!isSoon || !time) return;
    const timer = setTimeout(drawAnew, Date.parse(time) - Date.now());
    return () => clearTimeout(timer);
  }, [isSoon, time]);
  return Boolean(time) && leftMs <= 0;
}
