/*
 * Checks when the main socket sends token-auth and unauth, and which outcome the auth store then
 * shows. Most cases mount the real handler and drive it by login, loss, focus and account steps,
 * while the last one mounts the subscription directly to read its log lines. Emptying the scripted
 * server's answers leaves a request without a reply, which lets the timeouts run.
 */
import { renderHook } from '@testing-library/react-native';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { setItemToStorage } from '@/config/storage/keyValueStorage';
import { useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { handleUserDataUpdate } from '@/data/api/session/useUserDetails';
import { renderWithApi, scriptedServer } from '@/data/api/testing/scriptedServer';
import { vendorCalls } from '@/platform/vendor-recorder';
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { useSocketAuthStore } from './socketAuthStore';
import { useAuthTokenSubscription } from './useAuthTokenSubscription';
import { useSocketAuthTokenHandler } from './useSocketAuthTokenHandler';

const ACCEPTED = { type: 'token-auth', success: true };
const REFUSED = { type: 'token-auth', success: false, message: 'invalid token' };

// The auth store is shared by all tests in this file, so an outcome left by one would otherwise be
// seen by the next.
beforeEach(() => {
  vendorCalls.length = 0;
  useSocketAuthStore.getState().resetSocketAuth();
});

const mountHandler = () => renderWithApi(() => useSocketAuthTokenHandler(useIsAppFocused()));

/**
 * Failure is looked at first, and pending is what remains when neither flag is set.
 */
function outcome() {
  const { isSocketAuthenticated, isSocketAuthFailed } = useSocketAuthStore.getState();
  if (isSocketAuthFailed) return 'failed';
  return isSocketAuthenticated ? 'authenticated' : 'pending';
}

it('carries the login of the moment through every loss and return', async () => {
  scriptedServer({ 'GET /v2/profile': { result: { id: 1 } } });
  const { follow, settle, takeFrames } = await startScriptedSocket();
  const { unmount } = mountHandler();
  const renew = (token: string) => () => handleUserDataUpdate({ id: 1, token });

  // A renewed token sends nothing on a running connection, but the next login carries token-1b.
  // The unauth caused by a loss is seen only after connecting again. The loss after the logout
  // leaves nothing to release, so that connect sends no frame at all.
  await follow(
    [
      ['background'],
      ['return'],
      ['log in', 'token-auth token-1'],
      ['renew the token'],
      ['lose'],
      ['connect', 'unauth', 'token-auth token-1b'],
      ['background', 'unauth'],
      ['return', 'token-auth token-1b'],
      ['switch account', 'unauth', 'token-auth token-2'],
      ['log out', 'unauth'],
      ['lose'],
      ['connect'],
      ['log in', 'token-auth token-1'],
    ],
    { 'renew the token': renew('token-1b') },
  );
  expect(outcome()).toBe('authenticated');

  unmount();
  await settle();
  expect(takeFrames()).toEqual(['unauth']);
});

it('empties the private stores before it asks for another account', async () => {
  scriptedServer();
  const { server, follow } = await startScriptedSocket();
  mountHandler();
  await follow([['log in', 'token-auth token-1']]);
  usePrivateChannelsStore.setState({ openOrdersCount: 3 });

  // Without an answer for token-2 the outcome stays pending, which shows that the success of the
  // first account was cleared.
  server.answers = {};
  await follow([['switch account', 'unauth', 'token-auth token-2']]);
  expect(usePrivateChannelsStore.getState().openOrdersCount).toBeUndefined();
  expect(outcome()).toBe('pending');
});

// The profile supplies the id for the stored token. The login then brings another token for the
// same id, which is no switch and sends no frame. Only the second account, with both id and token
// different, is released and asked for anew.
it('takes the first login after a start for the account that the stored token belongs to', async () => {
  scriptedServer({ 'GET /v2/profile': { result: { id: 1 } } });
  setItemToStorage(STORAGE_KEYS.AUTH, 'stored-token');
  const { settle, takeFrames, follow } = await startScriptedSocket();
  mountHandler();
  await settle();
  expect(takeFrames()).toEqual(['token-auth stored-token']);
  await follow([['log in'], ['switch account', 'unauth', 'token-auth token-2']]);
});

it('asks again 55 seconds after a failure, and reports the first one only', async () => {
  scriptedServer();
  const { server, wait, push, follow, takeFrames } = await startScriptedSocket();
  mountHandler();
  server.answers = {};
  await follow([['log in', 'token-auth token-1']]);
  // The limit for a reply is 5,000 ms, so 4,999 is still pending and one more millisecond fails.
  await wait(4_999);
  expect(outcome()).toBe('pending');
  await wait(1);
  expect(outcome()).toBe('failed');

  await wait(10_000);
  // A refusal that comes after the timeout starts the 55 seconds afresh. Counted from the timeout,
  // the next request would already have left 10 seconds earlier.
  await push(REFUSED);
  await wait(54_999);
  expect(takeFrames()).toEqual([]);
  await wait(1);
  expect(takeFrames()).toEqual(['token-auth token-1']);

  await push(ACCEPTED);
  expect(outcome()).toBe('authenticated');
  // An accepted login clears the retry timer, so nothing is sent even long after the 55 seconds.
  await wait(100_000);
  expect(takeFrames()).toEqual([]);

  const reports = vendorCalls.filter(({ call }) => call === 'captureException');
  // There were two failures, the timeout and the refusal, and only the timeout is reported.
  expect(reports).toHaveLength(1);
  expect(reports[0]?.args).toEqual([
    expect.objectContaining({ message: 'Socket Auth token failure' }),
    expect.objectContaining({ tags: expect.objectContaining({ reason: 'AUTH_TIMEOUT' }) }),
  ]);
});

it('writes no token into its log lines', async () => {
  const { push, settle } = await startScriptedSocket();
  const logger = jest.fn();
  const { rerender, unmount } = renderHook(
    (account: { token: string; userId: string }) =>
      useAuthTokenSubscription({
        ...account,
        enabled: true,
        logs: true,
        logger,
        onAuthSuccess: jest.fn(),
        onAuthFailure: jest.fn(),
        onAuthReset: jest.fn(),
      }),
    { initialProps: { token: 'secret-1', userId: '1' } },
  );
  await push(REFUSED);
  rerender({ token: 'secret-2', userId: '2' });
  await settle();
  unmount();

  // Request, refusal, account change, release, second request and final release give at least six
  // lines. All arguments are joined, so a token passed beside the label would be found too.
  const lines = logger.mock.calls.map((values) => values.join(' '));
  expect(lines.length).toBeGreaterThan(4);
  for (const line of lines) expect(line).toMatch(/^DEBUG AUTH TOKEN: (?!.*secret)/);
});
