/*
 * Runs the countdown on a fake clock, through pause, end and restart, through a jump of the system
 * time, and through unmounting.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCountdown } from './useCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const passSeconds = (seconds: number) => {
  // Each second needs its own `act`: the next timeout is set by an effect, which runs only once
  // the new count is rendered.
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
};

it('counts down while active, reports the end once and stands at the start again', () => {
  const onDone = jest.fn();
  const { result, rerender } = renderHook(
    ({ active }: { active: boolean }) => useCountdown(3, onDone, active),
    { initialProps: { active: false } },
  );
  passSeconds(5);
  expect(result.current).toBe(3);

  rerender({ active: true });
  passSeconds(2);
  expect(result.current).toBe(1);
  expect(onDone).not.toHaveBeenCalled();

  passSeconds(1);
  expect(onDone.mock.calls).toEqual([[false]]);
  expect(result.current).toBe(3);

  // Still active after the restart, the count goes from 3 to 2 and then holds there while
  // inactive.
  passSeconds(1);
  rerender({ active: false });
  passSeconds(5);
  expect(result.current).toBe(2);
});

it('counts the time in which the phone had stopped its timers', () => {
  const onDone = jest.fn();
  const { result } = renderHook(() => useCountdown(60, onDone, true));
  passSeconds(1);
  // This moves `Date.now()` without firing timers. The next tick finds 41 seconds gone, and 59 -
  // 41 = 18.
  jest.setSystemTime(Date.now() + 40_000);
  passSeconds(1);
  expect(result.current).toBe(18);
  jest.setSystemTime(Date.now() + 3_600_000);
  passSeconds(1);
  expect(onDone.mock.calls).toEqual([[false]]);
});

it('leaves no timer behind', () => {
  const { unmount } = renderHook(() => useCountdown(3, () => {}, true));
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
