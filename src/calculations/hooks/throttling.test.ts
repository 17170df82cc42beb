/*
 * Moves a fake clock to either side of the 500 ms boundary to show which of several quick changes
 * the three throttling hooks let through, and when.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useThrottle } from './useThrottle';
import { useThrottledEffect } from './useThrottledEffect';
import { useThrottleFn } from './useThrottleFn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `act` applies the state that timers set before it returns, so the next expectation sees the new
 * render.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

it('useThrottleFn calls at most once per interval and keeps the last arguments', () => {
  const fn = jest.fn();
  const { result } = renderHook(() => useThrottleFn(fn, 500));
  for (const size of [1, 2, 3]) result.current.run(size);
  pass(499);
  expect(fn.mock.calls).toEqual([[1]]);
  pass(1);
  expect(fn.mock.calls).toEqual([[1], [3]]);
});

it('useThrottle shows the newest value at most once per interval', () => {
  const { result, rerender } = renderHook(
    ({ price }: { price: number }) => useThrottle(price, 500),
    { initialProps: { price: 100 } },
  );
  pass(200);
  rerender({ price: 101 });
  pass(200);
  rerender({ price: 102 });
  pass(99);
  expect(result.current).toBe(100);
  pass(1);
  expect(result.current).toBe(102);

  // The interval counts from the renewal just made, so 103 waits the full 500 ms again.
  rerender({ price: 103 });
  pass(499);
  expect(result.current).toBe(102);
  pass(1);
  expect(result.current).toBe(103);
});

it('useThrottledEffect gathers changes of its inputs', () => {
  const effect = jest.fn();
  const { rerender } = renderHook(
    ({ price }: { price: number }) => useThrottledEffect(() => effect(price), [price], 500),
    { initialProps: { price: 100 } },
  );
  // The effect has already run once for 100, because the first `run` fires at once and sets a new
  // marker. That call is dropped here.
  effect.mockClear();
  for (const price of [101, 102, 103]) rerender({ price });
  expect(effect).not.toHaveBeenCalled();
  pass(500);
  expect(effect.mock.calls).toEqual([[103]]);
  rerender({ price: 103 });
  pass(2000);
  expect(effect).toHaveBeenCalledTimes(1);
});
