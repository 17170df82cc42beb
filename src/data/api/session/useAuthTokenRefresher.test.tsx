import { act } from '@testing-library/react-native';
import { useDeviceDetailsStore } from '../device/deviceDetailsStore';
import {
  late,
  logIn,
  noConnection,
  refusal,
  renderWithApi,
  scriptedServer,
} from '../testing/scriptedServer';
import { pageKnowsLogin, useLoginNews } from './loginNews';
import { useAuthTokenRefresher } from './useAuthTokenRefresher';
import { useUserStore } from './userStore';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const REFRESH = 'GET /v2/profile/refresh_token';
const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;
const token = () => useUserStore.getState().user.token;
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/** Gives each renewed token its number. */
function renewing(lastsSeconds: number) {
  const server = scriptedServer({
    [REFRESH]: () => ({
      result: {
        id: 1,
        token: `renewal ${server.requests.length}`,
        expires_at: inSeconds(lastsSeconds),
      },
    }),
  });
  return server;
}

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-22T10:00:00Z') }));
afterEach(() => jest.useRealTimers());

it.each([
  ['safe, 4:30 left', true, 4.5 * MINUTE, 'renewed'],
  ['safe, 5:59 left', true, 6 * MINUTE - 1, 'old'],
  ['usual, 1380 minutes left', undefined, 1380 * MINUTE, 'old'],
  ['usual, 1379 minutes left', undefined, 1380 * MINUTE - 1, 'renewed'],
  ['a day past', undefined, -24 * HOUR, 'renewed'],
  ['no expiry known', undefined, undefined, 'old'],
])('%s', async (_name, isSafe, secondsLeft, expected) => {
  const expires_at = secondsLeft === undefined ? undefined : inSeconds(secondsLeft);
  scriptedServer({
    [REFRESH]: () => ({ result: { id: 1, token: 'renewed', expires_at: inSeconds(24 * HOUR) } }),
  });
  logIn({ id: 1, token: 'old', expires_at, preferences: { safe_session: isSafe } });
  const { result } = renderWithApi(useAuthTokenRefresher);
  await pass(1);
  expect(token()).toBe(expected);
  expect(result.current).toBe(false);
});

it('renews at each check under a clock that makes every token look old, and ends no login', async () => {
  renewing(-HOUR);
  logIn({ id: 1, token: 'old', expires_at: inSeconds(-HOUR) });
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  expect(token()).toBe('renewal 1');
  await pass(2 * HOUR);
  expect(token()).toBe('renewal 3');
});

it('asks again soon after a failed renewal', async () => {
  const server = scriptedServer({ [REFRESH]: noConnection() });
  logIn({ id: 1, token: 'old', expires_at: inSeconds(HOUR) });
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  server.answer(REFRESH, refusal('internal_server_error', 500));
  await pass(5);
  server.answer(REFRESH, { result: { id: 1, token: 'renewed', expires_at: inSeconds(24 * HOUR) } });
  await pass(5);
  expect(token()).toBe('renewed');
});

it('renews when the app comes back to the front, once', async () => {
  const server = scriptedServer({
    // Under a clock that runs ahead each new token looks old.
    [REFRESH]: () => ({ result: { id: 1, token: 'renewed', expires_at: inSeconds(22 * HOUR) } }),
  });
  logIn({ id: 1, token: 'old', expires_at: inSeconds(24 * HOUR) });
  renderWithApi(useAuthTokenRefresher);
  const { setAppState } = useDeviceDetailsStore.getState();
  const leaveAndReturn = async (seconds: number) => {
    act(() => setAppState('background'));
    // Timers don't run meanwhile.
    jest.setSystemTime(Date.now() + seconds * 1000);
    act(() => setAppState('active'));
    await pass(1);
  };
  await leaveAndReturn(10 * MINUTE);
  expect(server.requests).toHaveLength(0);
  await leaveAndReturn(23 * HOUR);
  expect(token()).toBe('renewed');
  await leaveAndReturn(10 * MINUTE);
  expect(server.requests).toHaveLength(1);
});

it('waits for a renewal under way, whose answer may hold the only good token', async () => {
  const server = scriptedServer({
    [REFRESH]: late(12_000, {
      result: { id: 1, token: 'renewed', expires_at: inSeconds(24 * HOUR) },
    }),
  });
  logIn({ id: 1, token: 'old', expires_at: inSeconds(HOUR) });
  renderWithApi(useAuthTokenRefresher);
  await pass(13);
  expect(token()).toBe('renewed');
  expect(server.requests).toHaveLength(1);
});

it.each([
  ['of another user', { id: 2, token: 'foreign' }],
  ['without a token', { id: 1 }],
])('ignores an answer %s', async (_name, result) => {
  scriptedServer({ [REFRESH]: { result } });
  logIn({ id: 1, token: 'old', expires_at: inSeconds(HOUR) });
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  expect(token()).toBe('old');
});

it('takes a renewed token that comes without its user', async () => {
  scriptedServer({ [REFRESH]: { result: { token: 'renewed', expires_at: inSeconds(24 * HOUR) } } });
  logIn({ id: 1, token: 'old', email: 'a@b.test', expires_at: inSeconds(HOUR) });
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  expect(useUserStore.getState().user).toMatchObject({
    id: 1,
    token: 'renewed',
    email: 'a@b.test',
  });
});

it.each([
  ['renews once more at once when the page has brought an older token back', HOUR, 2],
  ['leaves a newer token of the page alone that looks old under a fast clock', 22 * HOUR + 1, 1],
])('%s', async (_name, secondsLeft, renewals) => {
  const server = renewing(22 * HOUR);
  logIn({ id: 1, token: 'old', expires_at: inSeconds(HOUR) });
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  expect(token()).toBe('renewal 1');
  logIn({ id: 1, token: 'of the page', expires_at: inSeconds(secondsLeft) });
  await pass(1);
  expect(server.requests).toHaveLength(renewals);
  expect(token()).toBe(renewals === 1 ? 'of the page' : 'renewal 2');
});

it('comes to rest when the page answers each renewal with an older token', async () => {
  const server = renewing(24 * HOUR);
  const answer = () =>
    logIn({ id: 1, token: `older ${server.requests.length}`, expires_at: inSeconds(HOUR) });
  answer();
  renderWithApi(useAuthTokenRefresher);
  for (let second = 0; second < 10; second++) {
    await pass(1);
    answer();
  }
  expect(server.requests).toHaveLength(2);
  await pass(HOUR);
  expect(server.requests).toHaveLength(3);
});

it('does not return to a renewed login that a newer one has replaced', async () => {
  const server = scriptedServer({
    [REFRESH]: { result: { id: 1, token: 'renewed', expires_at: inSeconds(24 * HOUR) } },
  });
  logIn({ id: 1, token: 'old', expires_at: inSeconds(HOUR) });
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  expect(token()).toBe('renewed');

  await pass(10 * MINUTE);
  logIn({ id: 1, token: 'newer', expires_at: inSeconds(24 * HOUR) });
  server.answer(REFRESH, noConnection());
  await pass(2 * HOUR);
  expect(server.requests.length).toBeGreaterThan(1);
  expect(token()).toBe('newer');
});

it('hands the page the renewed login, also after a start, when no native login was made', async () => {
  scriptedServer({
    [REFRESH]: { result: { id: 2, token: 'renewed', expires_at: inSeconds(24 * HOUR) } },
  });
  logIn({ id: 2, token: 'old', expires_at: inSeconds(HOUR) });
  pageKnowsLogin();
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  expect(useLoginNews.getState().news).toEqual({
    userData: expect.objectContaining({ id: 2, token: 'renewed' }),
  });
});
