/*
 * Plays short histories of network, feed and request events against the standstill watch and
 * compares the cause it ends with. Device, socket store, failure count and online manager are
 * shared by all rows, so the hooks around each test put them back. Time is simulated, because a
 * cause shows only after it has lasted.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { ApiError } from '@/data/api/http/ApiError';
import { requestEnded } from '@/data/api/http/failedRequests';
import { READY_STATE, useSocketConnectionStore } from '@/data/socket/connection/connectionStore';
import { scriptDevice } from '@/platform/testing/scriptedDevice';
import { useStandstill, useStandstillWatch } from './useStandstill';

const socket = useSocketConnectionStore.getState().actions;
/**
 * Returns a function, so that a feed state can serve as a step in the table below.
 */
const feedIs = (state: keyof typeof READY_STATE) => () =>
  socket.setConnectionStatus(READY_STATE[state], SOCKET_URLS[ENV]);

let device: ReturnType<typeof scriptDevice>;
beforeEach(() => {
  jest.useFakeTimers();
  device = scriptDevice();
  feedIs('OPEN')();
  // A request that ended without an error clears the failures counted in the row before.
  requestEnded();
});
afterEach(() => {
  device.restore();
  act(() => onlineManager.setOnline(true));
  jest.useRealTimers();
});

const steps = {
  offline: () => device.goOffline(),
  online: () => device.goOnline(),
  feedCloses: feedIs('CLOSED'),
  feedRetries: feedIs('CONNECTING'),
  // No status and no body: the request never got an answer.
  lost: () => requestEnded(new ApiError()),
  badGateway: () => requestEnded(new ApiError('<html>', 502)),
  turnedAway: () => requestEnded(new ApiError('<html>', 429)),
  // An error the exchange itself worded still proves that requests get through, so it breaks a run
  // of failures.
  refused: () => requestEnded(new ApiError({ error: { code: 'bad_schema' } }, 400)),
  readsWait: () => onlineManager.setOnline(false),
  // Exactly as long as the watch waits before it names a cause.
  aWhile: () => jest.advanceTimersByTime(6000),
};
type Step = keyof typeof steps;

it.each<[string, Step[], string | undefined]>([
  ['a device without a network', ['offline', 'aWhile'], 'offline'],
  ['a short break', ['offline', 'online', 'aWhile'], undefined],
  ['the end of a long one', ['offline', 'aWhile', 'online'], undefined],
  ['a dead line', ['feedCloses', 'lost', 'lost', 'feedRetries', 'aWhile'], 'offline'],
  ['requests that get through', ['feedCloses', 'lost', 'refused', 'lost', 'aWhile'], undefined],
  ['an answer after a while', ['feedCloses', 'lost', 'lost', 'aWhile', 'refused'], undefined],
  ['a feed that works alone', ['lost', 'lost', 'aWhile'], 'servers'],
  ['reads that are held back', ['feedCloses', 'readsWait', 'aWhile'], 'offline'],
  ['a gateway that lets nobody through', ['turnedAway', 'turnedAway', 'aWhile'], 'servers'],
  ['an exchange that is down', ['feedCloses', 'badGateway', 'badGateway', 'aWhile'], 'servers'],
])('%s', (_name, happened, expected) => {
  renderHook(useStandstillWatch);
  // Each step has its own `act`, so effects settle before the next one. `void` keeps a step's
  // result from being returned to `act`.
  for (const step of happened) act(() => void steps[step]());
  expect(useStandstill.getState().cause).toBe(expected);
});
