/*
 * Checks when a debounced call goes out, with which function and arguments, and that flushing,
 * cancelling and unmounting each settle a pending one.
 */
import { renderHook } from '@testing-library/react-native';

import { useDebounceFn } from './useDebounceFn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function setUp() {
  const calls: string[] = [];
  const hook = renderHook(
    ({ name }: { name: string }) =>
      useDebounceFn((text: string) => calls.push(`${name} ${text}`), 500),
    { initialProps: { name: 'first' } },
  );
  return { calls, ...hook };
}

it('calls the newest function once, with the last arguments, after a pause', () => {
  const { calls, result, rerender } = setUp();
  result.current.run('b');
  // The second `run` at 400 ms restarts the wait, so the call comes at 900 ms. The function is
  // looked up only then, hence `second`.
  jest.advanceTimersByTime(400);
  rerender({ name: 'second' });
  result.current.run('bt');
  jest.advanceTimersByTime(499);
  expect(calls).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(calls).toEqual(['second bt']);
});

it('can call at once or not at all', () => {
  const { calls, result, unmount } = setUp();
  result.current.run('flushed');
  result.current.flush();
  // Running the timers after the flush shows that no second call was left waiting.
  jest.runAllTimers();
  expect(calls).toEqual(['first flushed']);

  result.current.run('cancelled');
  result.current.cancel();
  result.current.run('pending at the end');
  unmount();
  jest.runAllTimers();
  expect(calls).toEqual(['first flushed']);
});
