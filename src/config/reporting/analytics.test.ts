/*
 * Checks the analytics module by the calls that the vendor recorder collects, with ports that read
 * a local `user` instead of the real stores. Tests change the login by reassigning `user` and by
 * storing a token, and the fake timers hold back the sending of tracked events until a test runs
 * them.
 */
import { act, renderHook } from '@testing-library/react-native';
import { vendorCalls } from '@/platform/vendor-recorder';
import type { SessionUser } from '../names/sessionUser';
import { STORAGE_KEYS } from '../names/storageKeys';
import { registerConfigPorts } from '../ports';
import { removeItemFromStorage, setItemToStorage } from '../storage/keyValueStorage';
import { resetMixPanel, useMixpanelUserIdentify, useTrackMixPanelEvent } from './analytics';

// With the local exchange, events go to the recorder.
jest.mock('../environment/servers', () => ({
  ...jest.requireActual('../environment/servers'),
  sandboxOrigin: 'http://sandbox.test',
}));

const SOURCE = { Source: 'Native Mobile App: ANDROID' };
const callsOf = (call: string) =>
  vendorCalls.filter((made) => made.call === call).map(({ args }) => args);

/**
 * A copy, taken while the file loads: `beforeEach` empties the recorder's array in place, and the
 * source is registered only once at import.
 */
const callsAtStart = [...vendorCalls];
let user: SessionUser = {};
const userListeners = new Set<() => void>();

beforeAll(() => {
  registerConfigPorts({
    getUserDetails: () => user,
    subscribeToUser(onChange) {
      userListeners.add(onChange);
      return () => userListeners.delete(onChange);
    },
    getMobileInfo: () => ({ carrier: 'Carrier', device: 'Phone' }),
  });
});

beforeEach(() => {
  jest.useFakeTimers();
  vendorCalls.length = 0;
  user = {};
  removeItemFromStorage(STORAGE_KEYS.AUTH);
});

it('tells the source of every event, also after a logout', () => {
  expect(callsAtStart).toEqual([expect.objectContaining({ args: [SOURCE] })]);
  resetMixPanel();
  expect(vendorCalls).toEqual([
    expect.objectContaining({ call: 'reset' }),
    expect.objectContaining({ call: 'registerSuperProperties', args: [SOURCE] }),
  ]);
});

it('adds what is known at the call, of which the caller may replace the device only', () => {
  const { result } = renderHook(() => useTrackMixPanelEvent('Opened'));
  const own = { carrier: 'Mine', country: 'Mine', isLoggedIn: 'Mine', extra: 1 };

  result.current(own);
  setItemToStorage(STORAGE_KEYS.AUTH, 'token');
  user = { id: 7, email: 'a@b.c' };
  result.current(own);
  expect(callsOf('track')).toEqual([]);
  // The user is gone before anything is sent, yet the second event must carry id 7: properties are
  // gathered at the call, and only the sending waits.
  user = {};
  jest.runAllTimers();

  const common = {
    isReactNative: true,
    is_mobile_app: true,
    platform: 'android',
    source: 'Vantu Exchange India App',
    carrier: 'Mine',
    device: 'Phone',
    networkMode: '',
    extra: 1,
  };
  // The caller's `country` survives in the first event because nothing about the user is added
  // while logged out. In the second it gives way to the user's, which is empty here.
  expect(callsOf('track')).toEqual([
    ['Opened', { ...common, country: 'Mine', isLoggedIn: false }],
    ['Opened', { ...common, country: '', isLoggedIn: true, emailId: 'a@b.c', userId: 7 }],
  ]);
});

it('identifies each user once', () => {
  renderHook(() => useMixpanelUserIdentify());
  const becomes = (next: SessionUser) =>
    act(() => {
      user = next;
      for (const listener of userListeners) listener();
    });

  becomes({ id: 7 });
  // Same id with a new email: the hook watches the id alone, so this must not identify again.
  becomes({ id: 7, email: 'a@b.c' });
  // Without an id the effect skips the call, so a logout adds no entry.
  becomes({});
  becomes({ id: 8 });

  expect(callsOf('identify')).toEqual([['7'], ['8']]);
});
