/*
 * Counts the profile requests that a mounted query sends to an exchange that keeps failing, on
 * fake time.
 */
import { act } from '@testing-library/react-native';
import { useProfileQuery } from '../profile/useProfileQuery';
import { logIn, refusal, renderWithApi, scriptedServer } from '../testing/scriptedServer';

afterEach(() => jest.useRealTimers());

it('gets over a short trouble within seconds, and spares an exchange in a lasting one', async () => {
  jest.useFakeTimers();
  const server = scriptedServer({ 'GET /v2/profile': refusal('internal_server_error', 503) });
  logIn();
  renderWithApi(() => useProfileQuery());
  const asked = async (seconds: number) => {
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    return server.requestsTo('GET /v2/profile').length;
  };

  expect(await asked(1)).toBe(1);
  expect(await asked(3)).toBe(2);
  const first = await asked(60);
  // After three errors the interval is 15 s, so a minute holds 60 / 15 = 4 requests; at 3 s it
  // would hold 20.
  expect((await asked(60)) - first).toBe(4);
});
