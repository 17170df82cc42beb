import { act } from '@testing-library/react-native';
import {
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
  const server = scriptedServer({
    [REFRESH]: () => ({
      result: { id: 1, token: `renewal ${server.requests.length}`, expires_at: inSeconds(-HOUR) },
    }),
  });
  logIn({ id: 1, token: 'old', expires_at: inSeconds(-HOUR) });
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  expect(token()).toBe('renewal 1');
  await pass(2 * HOUR);
  expect(token()).toBe('renewal 3');
});

it('tries again at the next check after a failed renewal', async () => {
  const server = scriptedServer({ [REFRESH]: noConnection() });
  const preferences = { safe_session: true };
  logIn({ id: 1, token: 'old', expires_at: inSeconds(4 * MINUTE), preferences });
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  server.answer(REFRESH, refusal('internal_server_error', 500));
  await pass(MINUTE);
  server.answer(REFRESH, { result: { id: 1, token: 'renewed', expires_at: inSeconds(HOUR) } });
  await pass(MINUTE);
  expect(token()).toBe('renewed');
  expect(server.requests).toHaveLength(3);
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

it.each([
  ['a native login', 1, { userData: { id: 1 } }],
  ['an account that the page has switched to', 2, undefined],
])('hands the page a renewed token under no other name: %s', async (_name, id, news) => {
  scriptedServer({ [REFRESH]: { result: { id, token: 'renewed', expires_at: inSeconds(HOUR) } } });
  logIn({ id, token: 'old', expires_at: inSeconds(HOUR) });
  useUserStore.getState().setUserData({ id: 1 });
  pageKnowsLogin();
  renderWithApi(useAuthTokenRefresher);
  await pass(1);
  expect(token()).toBe('renewed');
  expect(useLoginNews.getState().news).toEqual(news);
});
