/*
 * Plays four answers to the browser version under fake timers and checks when subscribers hear of
 * a change.
 */
import { networkState } from '@/platform/network-state';

it('looks for the internet, sooner while it is out of reach, as long as somebody listens', async () => {
  jest.useFakeTimers();
  // Asked at 0, 60, 65 and 70 seconds: 200 confirms the first belief, 204 is not the expected
  // status, 0 stands for a failed request, and 200 brings the internet back.
  const answers = [200, 204, 0, 200];
  const asked = jest.fn(async () => {
    const status = answers.shift();
    if (!status) throw new TypeError('Failed to fetch');
    return new Response(null, { status });
  });
  globalThis.fetch = asked;
  networkState.configure({ address: '/favicon.ico', timeoutMs: 3000, expectedStatus: 200 });

  const seen: (boolean | null)[] = [];
  const stop = networkState.subscribe(({ isInternetReachable }) => seen.push(isInternetReachable));
  await jest.advanceTimersByTimeAsync(59_999);
  expect(seen).toEqual([true]);
  await jest.advanceTimersByTimeAsync(1);
  expect(seen).toEqual([true, false]);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(seen).toEqual([true, false, true]);

  stop();
  await jest.advanceTimersByTimeAsync(120_000);
  expect(asked).toHaveBeenCalledTimes(4);
});
