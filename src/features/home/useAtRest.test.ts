/*
 * Walks useAtRest through its two phases on a fake clock: a change right after the first drawing,
 * then one that a touch delays.
 */
import { act, renderHook } from '@testing-library/react-native';
import { touchStarts } from '@/design-system/screen/touchStarts';
import { useAtRest } from './useAtRest';

it('waits with a change until the screen is left alone', () => {
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const { result, rerender } = renderHook((value: string) => useAtRest(value), {
    initialProps: 'unknown',
  });
  // Nobody has aimed at anything yet.
  rerender('healthy');
  expect(result.current).toBe('healthy');
  wait(500);
  // At 500 ms the first glance is over, since the hook tests for less than 500, so this change has
  // to wait.
  rerender('at risk');
  wait(900);
  // The touch restarts the 1000 ms: 900 more are too few, the last 100 complete them.
  act(() => touchStarts.notify());
  wait(900);
  expect(result.current).toBe('healthy');
  wait(100);
  expect(result.current).toBe('at risk');
  jest.useRealTimers();
});
