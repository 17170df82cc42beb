import { waitFor } from '@testing-library/react-native';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { retrieveLocalData, storeLocalData } from '@/config/storage/asyncStorage';
import { getItemFromStorage, setItemToStorage } from '@/config/storage/keyValueStorage';
import { queryClient } from '../cache/queryClient';
import { ports } from '../ports';
import { useProfileQuery } from '../profile/useProfileQuery';
import { logIn, refusal, renderWithApi, scriptedServer } from '../testing/scriptedServer';
import { authTokenMap, initAuthTokenMap } from './authTokenMap';
import { isEndedToken } from './endedTokens';
import { useLoginNews } from './loginNews';
import { handleLogout } from './useLogout';
import { type SessionUser, useUserStore } from './userStore';
import { useUserDetails } from './useUserDetails';

const { AUTH, AUTH_TOKEN, AUTH_TOKEN_EXPIRY, MAIN_ACCOUNT_AUTH } = STORAGE_KEYS;
const { ENDED_TOKENS, HELD_TOKENS } = STORAGE_KEYS;
const { BALANCE_DETAILS, INCOME_SOURCE_DISMISSED } = STORAGE_KEYS;
const stored = (key: string) => getItemFromStorage<unknown>(key, undefined);
const cached = (key: string) => queryClient.getQueryData([key]);

function fillCache() {
  for (const key of ['balances', 'fiat-deposits', 'positions', 'products-redacted', 'settings']) {
    queryClient.setQueryData([key], 'former');
  }
}

it('keeps tokens, store and storage in step over a login with a main account and one without', () => {
  const mainAccount = { token: 'main', expires_at: 99 };
  logIn({ id: 1, token: 'sub', expires_at: 88, main_account: mainAccount });
  expect([stored(AUTH), stored(AUTH_TOKEN_EXPIRY), stored(MAIN_ACCOUNT_AUTH)]).toEqual([
    'sub',
    '88',
    'main',
  ]);
  expect([...authTokenMap.values()]).toEqual(['sub', 'main']);

  logIn({ id: 1, token: 'own', expires_at: undefined });
  expect([stored(AUTH), stored(AUTH_TOKEN_EXPIRY), stored(MAIN_ACCOUNT_AUTH)]).toEqual([
    'own',
    '',
    '',
  ]);
  expect([...authTokenMap.values()]).toEqual(['own', undefined]);
  expect(useUserStore.getState().user.token).toBe('own');
});

it('logs out everywhere, also when no page and no navigator answer', async () => {
  const signOutOfServices = jest.spyOn(ports.signOut, 'signOutOfServices');
  await storeLocalData(AUTH_TOKEN, 'token-4711');
  setItemToStorage(BALANCE_DETAILS, true);
  setItemToStorage(INCOME_SOURCE_DISMISSED, 10);
  logIn();
  useUserStore.getState().setConsent({ isPending: true, token: 'consent' });
  fillCache();

  handleLogout();

  expect(useLoginNews.getState().news).toEqual({});
  expect(authTokenMap.size).toBe(0);
  expect(stored(AUTH)).toBe('');
  expect(useUserStore.getState()).toMatchObject({ user: {}, consent: { isPending: true } });
  expect([cached('balances'), cached('products-redacted')]).toEqual([undefined, 'former']);
  // The shell's copy could still approve logins of the former user.
  expect(await retrieveLocalData(AUTH_TOKEN)).toBeUndefined();
  // The next user's balances start hidden, and a declaration that is due is asked for.
  expect([stored(BALANCE_DETAILS), stored(INCOME_SOURCE_DISMISSED)]).toEqual([
    undefined,
    undefined,
  ]);
  expect(signOutOfServices).toHaveBeenCalled();
});

it('completes a logout as soon as anybody removes the stored token', async () => {
  await storeLocalData(AUTH_TOKEN, 'token-4711');
  logIn({ main_account: { token: 'main' } });
  scriptedServer({ 'GET /v2/profile': refusal('expired', 401) });
  queryClient.setQueryData([CACHE_KEYS.TOKEN_REFRESH], { result: { token: 'stale' } });
  fillCache();

  renderWithApi(() => [useUserDetails(), useProfileQuery()]);
  await waitFor(() => expect(authTokenMap.size).toBe(0));

  expect([stored(AUTH), stored(MAIN_ACCOUNT_AUTH)]).toEqual(['', '']);
  expect(useUserStore.getState().user).toEqual({});
  expect(await retrieveLocalData(AUTH_TOKEN)).toBeUndefined();
  expect(cached('balances')).toBe('former');
  // It would replace the token of the next login.
  expect(cached(CACHE_KEYS.TOKEN_REFRESH)).toBeUndefined();
});

it.each([[5], [{}], [null], [[null, 5]]])('copes with %j among what is stored', (value) => {
  for (const key of [AUTH, MAIN_ACCOUNT_AUTH, HELD_TOKENS, ENDED_TOKENS])
    setItemToStorage(key, value);
  initAuthTokenMap();
  expect([authTokenMap.size, stored(AUTH)]).toEqual([0, undefined]);

  logIn();
  handleLogout();
  expect(isEndedToken('token-4711')).toBe(true);
});

describe('data of the former user', () => {
  const asha: Partial<SessionUser> = { id: 1 };
  const ben: Partial<SessionUser> = { id: 2 };

  it.each<[string, () => void, Partial<SessionUser>, boolean]>([
    ['stays for a renewed token', () => logIn(asha), { ...asha, token: 'renewed' }, true],
    ['stays when the page writes the id as text', () => logIn(asha), { id: '1' }, true],
    ['goes on a switch of accounts', () => logIn(asha), ben, false],
    [
      'goes when another user follows a logout',
      () => {
        logIn(asha);
        handleLogout();
      },
      ben,
      false,
    ],
    [
      'stays when the same user follows a logout',
      () => {
        logIn(asha);
        handleLogout();
      },
      asha,
      true,
    ],
  ])('%s', (_name, before, next, stays) => {
    before();
    fillCache();
    logIn(next);
    const expected = stays ? 'former' : undefined;
    expect(['balances', 'fiat-deposits', 'positions'].map(cached)).toEqual([
      expected,
      expected,
      expected,
    ]);
    // Without the rate in the settings, amounts in rupees would be wrong for a moment.
    expect(['products-redacted', 'settings'].map(cached)).toEqual(['former', 'former']);
  });

  it('loads anew with the new token where it is on screen', async () => {
    const server = scriptedServer({
      'GET /v2/profile': ({ headers }) => ({ result: { email: headers.authorization } }),
    });
    logIn(asha);
    const { result } = renderWithApi(() => useProfileQuery().data?.result?.email);
    await waitFor(() => expect(result.current).toBe('token-1'));
    logIn(ben);
    await waitFor(() => expect(result.current).toBe('token-2'));
    expect(server.requests).toHaveLength(2);
  });
});
