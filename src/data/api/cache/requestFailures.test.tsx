/*
 * Drives failing requests through rendered queries and mutations against a scripted server, then
 * looks at which notices reached the toast port and which token is still stored. No test calls the
 * failure handlers itself, so the way from the HTTP client through the cache to the handlers is
 * covered too. The toast spy, the app status, the login and the memory of failures already told
 * are shared by the tests, and are set anew before each one.
 */
import { useMutation, useQuery } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getItemFromStorage } from '@/config/storage/keyValueStorage';
import { useSettingsSlice } from '../device/appStatusStore';
import { useHttpClient } from '../http/HttpClientProvider';
import { ports } from '../ports';
import { authTokenMap, initAuthTokenMap } from '../session/authTokenMap';
import { handleLogout } from '../session/useLogout';
import { handleUserDataUpdate } from '../session/useUserDetails';
import {
  logIn,
  noConnection,
  refusal,
  renderWithApi,
  scriptedServer,
} from '../testing/scriptedServer';
import { lineChanged } from './onlineFlag';
import { queryClient } from './queryClient';
import { tellFailuresAgain } from './requestFailures';
import { useRefreshByUser } from './useRefreshByUser';

/**
 * A list, because it is compared with the arguments of one toast call: the end of a login is told
 * by its code alone.
 */
const SESSION_EXPIRED = ['unauth-query'];
const SERVER_ERROR = 'internal_server_error';
const token = () => getItemFromStorage(STORAGE_KEYS.AUTH, '');

let notices: jest.SpyInstance;
beforeEach(() => {
  // The set of failures told lives as long as the module. Without this, a query key told of in one
  // test would stay silent in a later one.
  tellFailuresAgain();
  // Spying again on a method that is already spied on gives back the same spy, with its old calls,
  // hence the clearing.
  notices = jest.spyOn(ports.toast, 'handleErrorToast').mockClear();
  useSettingsSlice.setState({ appStatus: 'live' });
  logIn();
});

// Queries go by the status: 401 ends the login whatever its code, while 403 leaves it alone even
// with the code "unauthorized". A server error is told of unless the exchange runs in degraded
// mode.
it.each([
  ['401 with any code', refusal('expired', 401), 'live', [SESSION_EXPIRED], true],
  ['403 unauthorized', refusal('unauthorized', 403), 'live', [], false],
  ['server error', refusal(SERVER_ERROR, 500), 'maintenance', [[SERVER_ERROR]], false],
  ['server error, degraded', refusal(SERVER_ERROR, 500), 'degraded_mode', [], false],
  ['no connection', noConnection(), 'live', [], false],
  ['text in place of JSON', () => new Response('<', { status: 502 }), 'live', [], false],
])('query: %s', async (_name, answer, appStatus, expectedNotices, endsLogin) => {
  useSettingsSlice.setState({ appStatus });
  scriptedServer({ 'GET /v2/x': answer });
  // Stands for data cached before the failure. It has to survive in every row, also in the one
  // that ends the login.
  queryClient.setQueryData(['balances'], 'cached');
  const { result } = renderWithApi(() => {
    const http = useHttpClient();
    return useQuery({ queryKey: ['x'], queryFn: () => http.get('/v2/x') });
  });
  await waitFor(() => expect(result.current.isError).toBe(true));

  expect(notices.mock.calls).toEqual(expectedNotices);
  expect(token()).toBe(endsLogin ? '' : 'token-4711');
  expect(queryClient.getQueryData(['balances'])).toBe('cached');
});

// The first failure puts the key into the set, so a plain refetch adds 0 notices. A refresh by the
// user empties the set first and adds 1, and the next plain one adds 0 again.
it('tells once of a list that keeps failing, until it has succeeded or the user asks', async () => {
  const server = scriptedServer({ 'GET /v2/x': refusal(SERVER_ERROR, 500) });
  const { result } = renderWithApi(() => {
    const http = useHttpClient();
    const { refetch } = useQuery({ queryKey: ['failing'], queryFn: () => http.get('/v2/x') });
    return { refetch, ...useRefreshByUser(refetch) };
  });
  await waitFor(() => expect(notices).toHaveBeenCalledTimes(1));
  // Counts only the notices of this one fetch. No catch is needed, as `refetch` resolves even when
  // the query fails.
  const noticesAfter = async (fetch: () => Promise<unknown>) => {
    notices.mockClear();
    await act(fetch);
    return notices.mock.calls.length;
  };
  expect(await noticesAfter(() => result.current.refetch())).toBe(0);
  expect(await noticesAfter(() => result.current.refetchByUser())).toBe(1);
  expect(await noticesAfter(() => result.current.refetch())).toBe(0);

  // One success takes the key out of the set, so the failure after it counts as a new one.
  server.answer('GET /v2/x', {});
  await act(() => result.current.refetch());
  server.answer('GET /v2/x', refusal(SERVER_ERROR, 500));
  expect(await noticesAfter(() => result.current.refetch())).toBe(1);
});

async function failWrite(answer: ReturnType<typeof refusal>) {
  scriptedServer({ 'POST /v2/x': answer });
  const { result } = renderWithApi(() => {
    const http = useHttpClient();
    // With the network mode "always" the write is tried even while the client counts as offline.
    // Otherwise it would be paused, and the await below would not end.
    return useMutation({
      mutationKey: ['place-order'],
      networkMode: 'always',
      mutationFn: () => http.post('/v2/x', {}),
    });
  });
  // `mutateAsync` rejects on failure. The rejection is swallowed because the callers look at the
  // notices and the token instead.
  await act(() => result.current.mutateAsync().catch(() => {}));
}

// Mutations go by the code, the reverse of queries: "unauthorized" ends the login even under 400,
// and 401 with another code does not. Where the outcome is open, as after a 500 or no answer, the
// notice is "unanswered" in place of the server's code.
it.each([
  ['unauthorized under any status', refusal('unauthorized', 400), [SESSION_EXPIRED], true],
  ['401 with another code', refusal('bad_schema', 401), [['bad_schema', 'place-order']], false],
  ['no connection', noConnection(), [['unanswered', 'place-order']], false],
  ['server error', refusal(SERVER_ERROR, 500), [['unanswered', 'place-order']], false],
  ['too many requests', refusal('slow_down', 429), [['slow_down', 'place-order']], false],
])('mutation: %s', async (_name, answer, expectedNotices, endsLogin) => {
  // Degraded mode silences the server errors of queries, but the rows above expect notices for
  // writes all the same.
  useSettingsSlice.setState({ appStatus: 'degraded_mode' });
  await failWrite(answer);

  expect(notices.mock.calls).toEqual(expectedNotices);
  expect(token()).toBe(endsLogin ? '' : 'token-4711');
});

it('takes a write for one that could not leave only when nobody answers it', async () => {
  lineChanged({ isConnected: false });
  await failWrite(noConnection());
  await failWrite(refusal('slow_down', 429));
  // The online flag is shared, so it is put back before other tests run.
  lineChanged({ isConnected: true });
  expect(notices.mock.calls.map(([code]) => code)).toEqual(['network_offline', 'slow_down']);
});

// The flag `isNotDoneTold` silences only a failure that proves the write was not done. After an
// open outcome or a refusal the general notice must still come, here once each.
it.each([
  ['was not done', refusal('slow_down', 429), 0],
  ['may have been done', noConnection(), 1],
  ['was refused', refusal('blocked'), 1],
])('leaves to a screen only what it says itself: a write that %s', async (_name, answer, count) => {
  scriptedServer({ 'POST /v2/x': answer });
  const { result } = renderWithApi(() => {
    const http = useHttpClient();
    return useMutation({
      mutationKey: ['user-preferences'],
      meta: { isNotDoneTold: true },
      mutationFn: () => http.post('/v2/x', {}),
    });
  });
  await act(() => result.current.mutateAsync().catch(() => {}));
  expect(notices).toHaveBeenCalledTimes(count);
});

it('keeps the login that replaced the refused one while the request was under way', async () => {
  const refuseAfterRenewal = () => {
    // The new token is stored while the request is being answered, so the refusal that follows
    // concerns a token no longer in use.
    handleUserDataUpdate({ id: 4711, token: 'renewed' });
    return refusal('unauthorized', 401)();
  };
  scriptedServer({ 'GET /v2/x': refuseAfterRenewal, 'POST /v2/x': refuseAfterRenewal });
  const { result } = renderWithApi(() => {
    const http = useHttpClient();
    return {
      query: useQuery({ queryKey: ['x'], queryFn: () => http.get('/v2/x'), enabled: false }),
      write: useMutation({ mutationFn: () => http.post('/v2/x', {}) }),
    };
  });
  await act(() => result.current.query.refetch());
  expect(token()).toBe('renewed');

  // Puts the first token back, so that the write too leaves with a token that is replaced on its
  // way.
  logIn();
  await act(() => result.current.write.mutateAsync().catch(() => {}));
  expect(token()).toBe('renewed');
  // The write still raises a notice of its own, so only the one about the session is ruled out.
  expect(notices.mock.calls).not.toContainEqual(SESSION_EXPIRED);

  // The same answer to the present login ends it.
  await act(() => result.current.query.refetch());
  // This request left with "renewed", and storing the same token again changed nothing: the
  // refusal now concerns the present login.
  expect(token()).toBe('');
});

it('does not call a login expired that the user has ended while the request was under way', async () => {
  scriptedServer({
    'GET /v2/x': () => {
      // Logging out before the answer leaves no present token for the refusal to match, so neither
      // a notice nor a second ending follows.
      handleLogout();
      return refusal('unauthorized', 401)();
    },
  });
  const { result } = renderWithApi(() => {
    const http = useHttpClient();
    return useQuery({ queryKey: ['x'], queryFn: () => http.get('/v2/x') });
  });
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(notices).not.toHaveBeenCalled();
});

it('keeps the login when a request is refused that had left before it, without a token', async () => {
  handleLogout();
  scriptedServer({
    'GET /v2/x': () => {
      // The reverse order: the login appears after the request has left without a token, so the
      // refusal says nothing about it.
      logIn();
      return refusal('unauthorized', 401)();
    },
  });
  const { result } = renderWithApi(() => {
    const http = useHttpClient();
    return useQuery({ queryKey: ['x'], queryFn: () => http.get('/v2/x') });
  });
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(token()).toBe('token-4711');
});

it('keeps the login in a sub-account when the token of its main account has run out', async () => {
  logIn({ main_account: { token: 'main' } });
  scriptedServer({ 'GET /v2/x': refusal('unauthorized', 401) });
  const { result } = renderWithApi(() => {
    const http = useHttpClient();
    // The refused token is that of the main account, not the one stored for the present login.
    const params = { useMainAccountToken: true };
    return useQuery({ queryKey: ['x'], queryFn: () => http.get('/v2/x', { params }) });
  });
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(token()).toBe('token-4711');
  expect(notices).not.toHaveBeenCalled();
});

const DAY = 24 * 60 * 60;
it.each<[string, number | undefined, () => void, unknown[]]>([
  ['had run out before', -DAY, () => {}, []],
  ['should have held on', DAY, () => {}, [SESSION_EXPIRED]],
  ['has no known expiry', undefined, () => {}, [SESSION_EXPIRED]],
  [
    'is newer than the one found at the start',
    -DAY,
    () => logIn({ token: 'new' }),
    [SESSION_EXPIRED],
  ],
])('tells of the end of a login that %s', async (_name, secondsLeft, afterStart, expected) => {
  // Seconds since the epoch. An undefined expiry passes through as undefined.
  const expires_at = secondsLeft && Math.floor(Date.now() / 1000) + secondsLeft;
  logIn({ expires_at });
  // Plays the start of the app again. The login must be stored before this, and `afterStart` must
  // run after it, so that the last row replaces a token already found to have run out.
  authTokenMap.clear();
  initAuthTokenMap();
  afterStart();
  scriptedServer({ 'GET /v2/x': refusal('unauthorized', 401) });
  const { result } = renderWithApi(() => {
    const http = useHttpClient();
    return useQuery({ queryKey: ['x'], queryFn: () => http.get('/v2/x') });
  });
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(notices.mock.calls).toEqual(expected);
  // The login ends in every row; only the notice depends on the expiry.
  expect(token()).toBe('');
});
