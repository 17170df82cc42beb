import { act } from '@testing-library/react-native';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { queryClient } from '@/data/api/cache/queryClient';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import type { ProfileReply } from '@/data/api/profile/useProfileQuery';
import { handleUserDataUpdate, resetUserData } from '@/data/api/session/useUserDetails';
import type { AppStateName } from '@/platform/app-state/contract';
import { type ScriptedDevice, scriptDevice } from '@/platform/testing/scriptedDevice';
import { READY_STATE, useSocketConnectionStore } from '../connection/connectionStore';
import type { SocketFrame } from '../connection/socketFrames';
import { WebSocketManager, ws } from '../connection/WebSocketManager';
import { FakeSocketServer } from './FakeSocketServer';

/** Longer than any wait before a lost socket is opened again. */
const RECONNECT_MS = 31_000;

type Step = () => unknown;
/** A step by name, and the frames that the exchange receives in it. */
export type SequenceRow = readonly [step: string, ...frames: string[]];

let stop: (() => void) | undefined;

/**
 * Starts the socket layer as the client does, against an exchange and on a device that the test
 * decides. Time stands still except in `wait` and in the steps of `follow`. Ends with the test.
 */
export async function startScriptedSocket() {
  jest.useFakeTimers();
  const server = new FakeSocketServer();
  const device = scriptDevice();
  const restoreWebSocket = server.install();
  // Lost sockets open again after waits that vary, and would do so in any order.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.5);
  stop = () => {
    ws.closeAllConnections();
    // Or a burst that is still to be written would keep those of the next test waiting for ever.
    act(() => jest.advanceTimersByTime(200));
    restoreWebSocket();
    device.restore();
    random.mockRestore();
    useSocketConnectionStore.setState(useSocketConnectionStore.getInitialState());
    useDeviceDetailsStore.setState(useDeviceDetailsStore.getInitialState());
    jest.useRealTimers();
  };

  server.answers = {
    'token-auth': () => ({ type: 'token-auth', success: true }),
    subscribe: () => ({ type: 'subscriptions' }),
  };

  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const settle = () => wait(0);

  let taken = 0;
  /** What the exchange received since the last call, as texts; see `textOf`. */
  function takeFrames() {
    const fresh = server.frames.slice(taken);
    taken = server.frames.length;
    return fresh.map(({ url, frame }) =>
      url === SOCKET_URLS[ENV] ? textOf(frame) : `second: ${textOf(frame)}`,
    );
  }

  const steps = stepsOn(server, device, wait);

  /**
   * Walks through the steps in order and compares what each one sent; frames that nobody took yet
   * count for the first. Steps of the test's own go into `ownSteps`; the others are those of
   * `stepsOn`.
   */
  async function follow(sequence: readonly SequenceRow[], ownSteps: Record<string, Step> = {}) {
    const happened: SequenceRow[] = [];
    for (const [name] of sequence) {
      const step = { ...steps, ...ownSteps }[name];
      if (!step) throw new Error(`There is no step "${name}"`);
      await act(async () => {
        await step();
      });
      await settle();
      happened.push([name, ...takeFrames()]);
    }
    expect(happened).toEqual(sequence);
  }

  /** Sends a message on every open socket, or on those of the address. */
  async function push(message: object, url?: string) {
    await act(async () => server.push(message, url));
  }

  WebSocketManager.init({ webSocketUrl: SOCKET_URLS[ENV] });
  WebSocketManager.initializeListeners();
  await settle();

  return { server, device, steps, wait, settle, takeFrames, follow, push };
}

function stepsOn(
  server: FakeSocketServer,
  device: ScriptedDevice,
  wait: (ms: number) => Promise<unknown>,
) {
  const showApp = (state: AppStateName) => {
    device.setAppState(state);
    useDeviceDetailsStore.getState().setAppState(state);
  };
  const logIn = (id: number) =>
    handleUserDataUpdate({ id, token: `token-${id}`, expires_at: Date.now() / 1000 + 86_400 });

  const setMarginMode = (margin_mode: string) =>
    queryClient.setQueryData<ProfileReply>([CACHE_KEYS.PROFILE], (reply) => ({
      ...reply,
      result: { ...reply?.result, margin_mode },
    }));

  return {
    async connect() {
      server.newConnections = 'accepted';
      for (let ms = 0; ms < RECONNECT_MS && !areAllOpen(); ms += 100) await wait(100);
    },
    /** Stays lost until "connect". */
    lose() {
      server.newConnections = 'refused';
      server.drop();
    },
    background: () => showApp('background'),
    /** A call or a system dialog lies over the app. */
    interrupt: () => showApp('inactive'),
    return: () => showApp('active'),
    offline: device.goOffline,
    online: device.goOnline,
    'log in': () => logIn(1),
    'switch account': () => logIn(2),
    'log out': resetUserData,
    'isolated margin': () => setMarginMode('isolated'),
    'cross margin': () => setMarginMode('cross'),
    'portfolio margin': () => setMarginMode('portfolio'),
  };
}

const areAllOpen = () =>
  Object.values(useSocketConnectionStore.getState().connectionStatuses).every(
    (status) => status === READY_STATE.OPEN,
  );

/** Such as "subscribe mark_price[MARK:BTCUSD] margins" or "token-auth token-1". */
function textOf({ type, payload }: SocketFrame) {
  const channels = payload?.channels?.map(({ name, symbols }) =>
    symbols ? `${name}[${symbols.join(' ')}]` : name,
  );
  return [type, ...(channels ?? []), payload?.token].filter(Boolean).join(' ');
}

afterEach(() => {
  stop?.();
  stop = undefined;
});
