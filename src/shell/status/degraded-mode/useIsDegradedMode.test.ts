/*
 * Plays sequences of named changes against the rendered hook and compares the flag it ends with.
 * Login, socket and token changes go into the real storage and stores, while network reports go
 * through a callback caught from a mocked subscribe. The clock is fake, so the second that a
 * change must hold passes by steps as well. Stores outlive a test, so the setup puts them back
 * before each one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { removeItemFromStorage, setItemToStorage } from '@/config/storage/keyValueStorage';
import { useSocketAuthStore } from '@/data/socket/authentication/socketAuthStore';
import { READY_STATE, useSocketConnectionStore } from '@/data/socket/connection/connectionStore';
import { verifiedNetInfoListenerManager } from '@/data/socket/network/verifiedNetInfoListenerManager';
import { useIsDegradedMode } from './useIsDegradedMode';

const MAIN_SOCKET = SOCKET_URLS[ENV];
const socket = useSocketConnectionStore.getState().actions;
/**
 * A snapshot taken at load: its functions still act on the store, but its state fields would be
 * out of date, so only functions are used.
 */
const authentication = useSocketAuthStore.getState();

const changes = {
  login: () => setItemToStorage(STORAGE_KEYS.AUTH, 'token'),
  logout: () => removeItemFromStorage(STORAGE_KEYS.AUTH),
  socketOpens: () => socket.setConnectionStatus(READY_STATE.OPEN, MAIN_SOCKET),
  socketCloses: () => socket.setConnectionStatus(READY_STATE.CLOSED, MAIN_SOCKET),
  connects: () => socket.setIsConnecting(true, MAIN_SOCKET),
  stopsConnecting: () => socket.setIsConnecting(false, MAIN_SOCKET),
  tokenAccepted: () => authentication.setIsSocketAuthenticated(),
  tokenRefused: () => authentication.setIsSocketAuthFailed(),
  tokenPending: () => authentication.resetSocketAuth(),
  networkChecked: () => reportNetwork(true),
  networkUnsure: () => reportNetwork(null),
  networkGone: () => reportNetwork(false),
  aSecond: () => jest.advanceTimersByTime(1000),
  almostASecond: () => jest.advanceTimersByTime(999),
};
type Change = keyof typeof changes;

type Report = Parameters<typeof verifiedNetInfoListenerManager.subscribe>[0];
/**
 * Set when the hook subscribes on mount, so a network step makes sense only after rendering.
 */
let report: Report;
/**
 * One value gives all the flags: true is proved, false is offline, null is a check under way that
 * still counts as connected.
 */
const reportNetwork = (isVerified: boolean | null) =>
  report({
    connectionType: 'wifi',
    isConnected: isVerified !== false,
    isInternetReachabilityVerified: isVerified,
    isInternetReachabilityVerifying: isVerified === null,
  });

beforeEach(() => {
  jest.useFakeTimers();
  changes.logout();
  changes.tokenPending();
  changes.stopsConnecting();
  changes.socketOpens();
  jest.spyOn(verifiedNetInfoListenerManager, 'subscribe').mockImplementation((callback) => {
    report = callback;
    return { refresh: jest.fn(), unsubscribe: jest.fn() };
  });
});

const working: Change[] = ['login', 'tokenAccepted', 'networkChecked', 'aSecond'];
/**
 * Ends exactly 1000 ms after the socket closed, the moment the flag turns true; the recovery rows
 * start from here.
 */
const degraded: Change[] = [...working, 'socketCloses', 'aSecond'];

it.each<[string, Change[], boolean]>([
  ['a feed that works', working, false],
  ['a socket that closed a second ago', degraded, true],
  ['a moment earlier', [...working, 'socketCloses', 'almostASecond'], false],
  ['a refused token', [...working, 'tokenRefused', 'aSecond'], true],
  ['no outcome for the token yet', [...working, 'tokenPending', 'aSecond'], false],
  [
    'a socket that is back within the second',
    [...working, 'socketCloses', 'almostASecond', 'socketOpens', 'aSecond'],
    false,
  ],
  ['no internet', [...working, 'networkGone', 'socketCloses', 'aSecond'], false],
  ['an unsure internet', [...working, 'networkUnsure', 'socketCloses', 'aSecond'], false],
  ['a new attempt under way', [...working, 'connects', 'socketCloses', 'aSecond'], false],
  ['nobody logged in', ['networkChecked', 'socketCloses', 'aSecond'], false],
  [
    'an open socket whose token is pending',
    [...degraded, 'tokenPending', 'socketOpens', 'aSecond'],
    true,
  ],
  ['full recovery', [...degraded, 'socketOpens', 'aSecond'], false],
  [
    'recovery on an unsure internet',
    [...degraded, 'networkUnsure', 'socketOpens', 'aSecond'],
    true,
  ],
  ['a logout, which recovers nothing', [...degraded, 'logout', 'aSecond'], true],
])('%s', (_name, steps, expected) => {
  const { result } = renderHook(useIsDegradedMode);
  // Each step has an act of its own, so effects run and start or clear the timer before the next
  // step moves the clock. For the quick return, the timer set at closing has 1 ms left when the
  // socket opens and is cleared, so the last second changes nothing.
  for (const step of steps) act(changes[step]);
  expect(result.current).toBe(expected);
});
