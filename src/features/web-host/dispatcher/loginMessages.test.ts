import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { SHELL_STORAGE_KEYS } from '@/config/shell/storageKeys';
import { retrieveLocalData, storeLocalData } from '@/config/storage/asyncStorage';
import { clearStorage, getItemFromStorage } from '@/config/storage/keyValueStorage';
import { clearUserData } from '@/data/api/cache/clearUserData';
import { queryClient } from '@/data/api/cache/queryClient';
import { ports } from '@/data/api/ports';
import { pageKnowsLogin, tellPageOfLogin, useLoginNews } from '@/data/api/session/loginNews';
import { handleLogout } from '@/data/api/session/useLogout';
import { useUserStore } from '@/data/api/session/userStore';
import { handleUserDataUpdate, resetUserData } from '@/data/api/session/useUserDetails';
import { googleSignIn } from '@/platform/google-sign-in';
import { pushMessages } from '@/platform/push-messages';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { BureauSdkService } from '@/shell/services/device-risk/BureauSdkService';
import * as engagement from '@/shell/services/engagement/engagement';
import { dispatchPageMessage } from './dispatchPageMessage';
import type { PageHost } from './PageHost';
import { posted, scriptedHost } from './testing/scriptedHost';

let calls: unknown[][];
let host: PageHost;
let registrations: string[];

const post = (name: string, payload?: unknown) => dispatchPageMessage(posted(name, payload), host);
const user = (id: number) => ({ id, token: `token-${id}`, email: `${id}@example.test` });
const login = (id: number, navigateToHome = true) =>
  post('USER_AUTHORIZED', { user: user(id), navigateToHome });

/** Who is logged in, in each place that keeps it. */
const session = async () => [
  useUserStore.getState().user.id,
  getItemFromStorage(STORAGE_KEYS.AUTH, ''),
  await retrieveLocalData(SHELL_STORAGE_KEYS.AUTH_TOKEN),
];

beforeEach(async () => {
  calls = [];
  registrations = [];
  host = scriptedHost((...call) => calls.push(call));
  jest.spyOn(BureauSdkService, 'initialize').mockResolvedValue();
  jest.spyOn(BureauSdkService, 'submit').mockResolvedValue({ eventId: '', message: '' });
  jest.spyOn(pushMessages, 'readToken').mockResolvedValue('push-token');
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_address, options) => {
    registrations.push(new Headers(options?.headers).get('Authorization') ?? '');
    return Response.json({});
  });
  handleLogout();
  clearStorage();
  await storeLocalData(SHELL_STORAGE_KEYS.FCM_TOKEN_CREATED_AT, undefined);
  webViewObjects.setIsAuthFromWebview(false);
  webViewObjects.setIsAuthFromNative(false, '');
  useWebViewStore.setState({ isOnWebApplication: true, loads: 0 });
});
afterEach(() => jest.restoreAllMocks());

it('takes a login over, registers the device once, and again after a logout', async () => {
  await login(1);
  await login(1);
  expect(await session()).toEqual([1, 'token-1', 'token-1']);
  expect(registrations).toEqual(['token-1']);
  expect(calls.filter(([call]) => call === 'navigate')).toEqual([
    ['navigate', 'Home'],
    ['navigate', 'Home'],
  ]);

  await post('LOGOUT');
  expect(await session()).toEqual([undefined, '', undefined]);
  await login(1);
  expect(registrations).toEqual(['token-1', 'token-1']);
});

it.each([
  ['who has logged out on a native screen', handleLogout],
  ['whose login the server has ended', resetUserData],
  ['who is still logged in here', () => {}],
])('does for the next user what it did for one %s', async (_name, endLogin) => {
  const introduced = jest.spyOn(engagement, 'setUserUniqueIdToMoengage');
  await login(1);
  endLogin();
  await login(2);
  expect(registrations).toEqual(['token-1', 'token-2']);
  expect(introduced.mock.calls).toEqual([['1'], ['2']]);
});

describe('a sub-account', () => {
  const subAccount = { ...user(2), main_account: user(1) };
  const enterSubAccount = () => post('USER_AUTHORIZED', { user: subAccount });

  it.each([
    ['at once', () => {}],
    [
      'after a start, when the main account is known by its token alone',
      () => useUserStore.setState({ user: { ...user(2), main_account: { token: 'token-1' } } }),
    ],
  ])(
    'keeps the phone registered for a user who enters it and leaves it %s',
    async (_name, start) => {
      const forgotten = jest.spyOn(ports.signOut, 'signOutOfServices');
      await login(1);
      await enterSubAccount();
      start();
      await login(1);
      expect(forgotten).not.toHaveBeenCalled();
      expect(registrations).toEqual(['token-1']);
    },
  );

  it('is left with the token that the page has kept of the main account, however old', async () => {
    await login(1);
    handleUserDataUpdate({ ...user(1), token: 'renewed' });
    await enterSubAccount();
    await login(1);
    expect(await session()).toEqual([1, 'token-1', 'token-1']);
  });

  it('is nothing that the next person on the page goes on with', async () => {
    const forgotten = jest.spyOn(ports.signOut, 'signOutOfServices');
    await enterSubAccount();
    await login(3);
    expect(forgotten).toHaveBeenCalledTimes(1);
    expect(registrations).toEqual(['token-2', 'token-3']);
  });

  it('takes the login of the main account along into its logout', async () => {
    await enterSubAccount();
    handleLogout();
    await login(1);
    expect(await session()).toEqual([undefined, '', undefined]);
  });
});

it.each([
  ['a native screen', handleLogout],
  [
    'the exchange',
    () => {
      clearUserData();
      resetUserData();
    },
  ],
  ['the way to a native login', () => post('LOGIN_CLICKED', { path: '/trade' })],
])('takes no login back that %s has ended, whatever the page still holds', async (_name, end) => {
  await login(1);
  handleUserDataUpdate({ ...user(1), token: 'renewed' });
  await end();
  pageKnowsLogin();
  registrations = [];

  await login(1);
  await post('LOGIN_NOTIFICATION_SUCCESS', { user_id: 1, token: 'token-1' });
  expect(await session()).toEqual([undefined, '', undefined]);
  // The page must not go on for that user either.
  expect(useLoginNews.getState().news).toEqual({});

  await login(2);
  await login(1);
  await post('USER_AUTHORIZED', { user: { id: 1 } });
  expect(await session()).toEqual([2, 'token-2', 'token-2']);
  expect(registrations).toEqual(['token-2']);
});

it('takes no token back that a renewal has replaced, and lets the page go on that insists', async () => {
  await login(1);
  handleUserDataUpdate({ ...user(1), token: 'renewed' });
  let reminders = 0;
  do {
    pageKnowsLogin();
    await login(1);
    await post('LOGIN_NOTIFICATION_SUCCESS', { user_id: 1, token: 'token-1' });
    reminders += 1;
  } while (useLoginNews.getState().news && reminders < 10);
  expect(await session()).toEqual([1, 'renewed', 'token-1']);
  expect(reminders).toBeGreaterThan(1);
  expect(reminders).toBeLessThan(10);
});

it('leaves the user where they are, and the login as it is, when the page repeats a renewal', async () => {
  await login(1);
  const renewed = { ...user(1), token: 'renewed', expires_at: 2000 };
  queryClient.setQueryData([CACHE_KEYS.TOKEN_REFRESH], { result: renewed });
  handleUserDataUpdate(renewed);
  calls = [];
  // Of what it has heard the page has kept the token alone.
  const repeated = { ...renewed, expires_at: 1000 };
  await post('USER_AUTHORIZED', { user: repeated, navigateToHome: true });
  expect(calls.filter(([call]) => call === 'navigate')).toEqual([]);
  expect(useUserStore.getState().user.expires_at).toBe(2000);
});

it('tells a page that goes on for an ended login of every logout, however many there were', async () => {
  for (const id of [1, 2, 3, 4]) {
    await login(id);
    handleLogout();
    pageKnowsLogin();
    await login(id);
    await post('LOGIN_NOTIFICATION_SUCCESS', { user_id: id, token: `token-${id}` });
    expect(useLoginNews.getState().news).toEqual({});
  }
});

describe('the user that a page has stored', () => {
  const isOld = { ...user(1), token: 'of the page' };

  it.each([
    ['the same', () => login(1), isOld, 0, undefined],
    ['one whom the phone has lost', () => {}, isOld, 0, {}],
    ['another one', () => login(2), isOld, 0, {}],
    [
      'the same with a token that was renewed here',
      async () => {
        await login(1);
        handleUserDataUpdate({ ...user(1), token: 'renewed' });
      },
      user(1),
      0,
      {},
    ],
    ['one who has just logged in there', () => {}, isOld, 1, undefined],
    ['nobody', () => login(1), {}, 0, undefined],
  ])(
    'hears of the phone otherwise only when it needs to: %s',
    async (_name, start, stored, loads, news) => {
      pageKnowsLogin();
      await start();
      useWebViewStore.setState({ loads });
      await post('USER_DETAILS', { user: stored });
      expect(useLoginNews.getState().news).toEqual(news);
    },
  );

  it('shows that the page has heard of a login', async () => {
    handleUserDataUpdate(user(1));
    tellPageOfLogin({ userData: user(1) });
    await post('USER_DETAILS', { user: isOld });
    expect(useLoginNews.getState().news).toBeDefined();
    await post('USER_DETAILS', { user: user(1) });
    expect(useLoginNews.getState().news).toBeUndefined();
  });
});

it('introduces the user once, also when the page reports the login twice', async () => {
  const introduced = jest.spyOn(engagement, 'setUserUniqueIdToMoengage');
  await Promise.all([
    login(1),
    post('LOGIN_NOTIFICATION_SUCCESS', { user_id: 1, token: 'token-1' }),
  ]);
  await login(1);
  expect(introduced.mock.calls).toEqual([['1']]);
});

it('renews the push token of a device that was registered long ago', async () => {
  const days = 24 * 60 * 60 * 1000;
  const age = (count: number) => new Date(Date.now() - count * days).toISOString();
  await storeLocalData(SHELL_STORAGE_KEYS.FCM_TOKEN_CREATED_AT, age(51));
  await login(1);
  await login(1);
  expect(registrations).toEqual(['token-1']);

  await storeLocalData(SHELL_STORAGE_KEYS.FCM_TOKEN_CREATED_AT, age(51));
  await post('LOGIN_NOTIFICATION_SUCCESS', { user_id: 1, token: 'token-1' });
  expect(registrations).toEqual(['token-1', 'token-1']);
  expect(calls.at(-1)?.[1]).toContain('"name":"MOBILE_DEVICE_ID"');
});

it.each([
  ['the page logs out', () => post('LOGOUT'), [undefined, '', undefined]],
  ['a native screen logs out', async () => handleLogout(), [undefined, '', undefined]],
  ['somebody else logs in', async () => handleUserDataUpdate(user(2)), [2, 'token-2', undefined]],
])('gives a login up when %s meanwhile', async (_name, interrupt, expected) => {
  let answer = () => {};
  jest.spyOn(BureauSdkService, 'initialize').mockImplementation(
    () =>
      new Promise((_resolve, reject) => {
        answer = () => reject(new Error('no SDK'));
      }),
  );
  const slowLogin = login(1);
  // The end of the page's load would tell it that nobody is logged in.
  expect(useLoginNews.getState().news).toBeUndefined();
  await interrupt();
  answer();
  await slowLogin;
  expect(await session()).toEqual(expected);
  expect(registrations).toEqual([]);
});

it('tells the outside services of nobody who has left while the device was registered', async () => {
  const introduced = jest.spyOn(engagement, 'setUserUniqueIdToMoengage');
  jest.mocked(fetch).mockImplementation(async () => {
    handleLogout();
    return Response.json({});
  });
  await login(1);
  expect(introduced).not.toHaveBeenCalled();
});

it('keeps to the page for a login that a screen or the page waits for', async () => {
  webViewObjects.setIsAuthFromNative(true, 'MarketsWatchListTab');
  await login(1);
  await login(2, false);
  expect(calls.filter(([call]) => call === 'navigate')).toEqual([]);
  expect(webViewObjects).toMatchObject({ isAuthFromNative: false, screen: '' });
});

it('opens the native login and knows the way back; a second request forgets it', async () => {
  await login(1);
  host.isFocused = () => false;
  await post('LOGIN_CLICKED', { path: '/trade' });
  expect(await session()).toEqual([undefined, '', undefined]);
  expect(calls.at(-1)).toEqual(['navigate', 'LogIn']);
  expect(webViewObjects).toMatchObject({
    isAlreadyExited: true,
    isAuthFromWebview: true,
    authRedirectParams: { customRoute: '', nativeScreenPostLogin: '', path: '/trade' },
  });
  await post('SIGNUP_CLICKED', { path: '/trade' });
  expect(calls.at(-1)).toEqual(['navigate', 'SignUp']);
  expect(webViewObjects).toMatchObject({
    isAuthFromWebview: false,
    authRedirectParams: { path: '' },
  });
});

it('logs out when Google does not', async () => {
  jest.spyOn(googleSignIn, 'signOut').mockRejectedValue(new Error('no network'));
  await login(1);
  await post('OAUTH_LOGOUT');
  expect((await session()).slice(0, 2)).toEqual([undefined, '']);
});

it.each(['LOGOUT', 'OAUTH_LOGOUT'])(
  'leaves the next user alone when Google is slow to end the login before (%s)',
  async (message) => {
    const forgotten = jest.spyOn(ports.signOut, 'signOutOfServices');
    let answer = () => {};
    jest.spyOn(googleSignIn, 'signOut').mockReturnValue(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    await login(1);
    const slowLogout = post(message);
    await login(2);
    forgotten.mockClear();
    answer();
    await slowLogout;
    expect(await session()).toEqual([2, 'token-2', 'token-2']);
    expect(forgotten).not.toHaveBeenCalled();
  },
);

it('tells the page how a Google sign-in ended, unless another page is shown by then', async () => {
  jest.spyOn(googleSignIn, 'signIn').mockResolvedValue({ cancelCode: '12501' });
  await post('OAUTH_BUTTON_CLICKED', { provider: 'google' });
  expect(calls.at(-1)?.[1]).toContain('{"provider":"google","status":"failed","error":"12501"}');

  calls = [];
  useWebViewStore.setState({ isOnWebApplication: false });
  await post('OAUTH_BUTTON_CLICKED', { provider: 'google' });
  expect(calls).toEqual([]);
});
