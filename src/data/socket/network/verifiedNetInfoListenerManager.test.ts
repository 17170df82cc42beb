/*
 * Drives a fresh manager on a scripted device, with `fetch` mocked and the clock faked, and checks
 * what subscribers and refreshes are told. Each test subscribes `record`, which appends to the
 * shared `reports`, then moves the clock and the network. A request is due once the network state
 * has held for 1,500 ms and may take 5,000 ms more, so the waits are chosen around those two
 * limits.
 */
import { INTERNET_REACHABILITY_URL } from '@/config/environment/environment';
import { type ScriptedDevice, scriptDevice } from '@/platform/testing/scriptedDevice';
import type { VerifiedNetInfo } from './VerifiedNetInfoListener';
import { VerifiedNetInfoListenerManager } from './verifiedNetInfoListenerManager';

const VERIFYING = { connectionType: 'wifi', isConnected: true, verified: null, verifying: true };
const VERIFIED = { ...VERIFYING, verified: true, verifying: false };
const UNREACHABLE = { ...VERIFIED, verified: false };
/**
 * Being offline needs no check: `verified` is false at once instead of null, and nothing is in
 * progress.
 */
const OFFLINE = { connectionType: 'none', isConnected: false, verified: false, verifying: false };
/**
 * What `refresh` yields without a listener. It has the field names of the outcome itself, not the
 * short ones that `record` writes.
 */
const NOTHING_KNOWN = {
  connectionType: null,
  isConnected: false,
  isInternetReachabilityVerified: false,
};

const probe = jest.fn<Promise<Response>, [string, RequestInit]>();
const originalFetch = globalThis.fetch;
let device: ScriptedDevice;
let manager: VerifiedNetInfoListenerManager;
let reports: object[];

const record = (info: VerifiedNetInfo) =>
  reports.push({
    connectionType: info.connectionType,
    isConnected: info.isConnected,
    verified: info.isInternetReachabilityVerified,
    verifying: info.isInternetReachabilityVerifying,
  });
/**
 * The async variant also lets promise callbacks run between timers, so an answer of `probe` is
 * handled within the same wait.
 */
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  device = scriptDevice();
  manager = new VerifiedNetInfoListenerManager();
  reports = [];
  // The mock outlives each test, so its calls and its implementation are cleared before the
  // default answer is set.
  probe.mockReset().mockResolvedValue(new Response(null, { status: 204 }));
  globalThis.fetch = probe as typeof fetch;
});

afterEach(() => {
  device.restore();
  globalThis.fetch = originalFetch;
  jest.useRealTimers();
});

it('reports a connection at once, and the proof once it has held for a while', async () => {
  manager.subscribe(record);
  await wait(1_000);
  // The change at 1,000 ms starts the wait anew: the request falls due at 2,500 ms, not at 1,500
  // ms.
  device.setNetwork({ isInternetReachable: null });
  await wait(1_499);
  expect(probe).not.toHaveBeenCalled();
  await wait(1);
  expect(probe.mock.calls).toEqual([
    [INTERNET_REACHABILITY_URL, expect.objectContaining({ method: 'HEAD', cache: 'no-cache' })],
  ]);
  expect(reports).toEqual([VERIFYING, VERIFYING, VERIFIED]);
});

it.each<[string, () => Promise<Response>]>([
  ['answers 404', async () => new Response(null, { status: 404 })],
  ['fails', async () => Promise.reject(new TypeError('Network request failed'))],
  [
    'is aborted after 5 seconds',
    () =>
      new Promise((_resolve, reject) => {
        // Jest records a call before running its implementation, so `lastCall` is the request
        // being answered here.
        probe.mock.lastCall?.[1].signal?.addEventListener('abort', reject);
      }),
  ],
])('proves nothing with a request that %s', async (_name, answer) => {
  probe.mockImplementation(answer);
  manager.subscribe(record);
  // 1,500 ms until the request, then 5,000 ms until it is aborted.
  await wait(6_500);
  expect(reports).toEqual([VERIFYING, UNREACHABLE]);
});

it('never reports a connection that was lost meanwhile, even when its request succeeds', async () => {
  let succeed = (_response: Response) => {};
  probe.mockImplementation(() => new Promise((resolve) => (succeed = resolve)));
  manager.subscribe(record);
  await wait(500);
  device.goOffline();
  await wait(10_000);
  expect(probe).not.toHaveBeenCalled();

  device.goOnline();
  await wait(1_500);
  device.goOffline();
  // The request was under way when the connection went, so its late success must not add a
  // VERIFIED report.
  succeed(new Response());
  await wait(10_000);
  expect(reports).toEqual([VERIFYING, OFFLINE, VERIFYING, OFFLINE]);
});

it('settles every refresh, by the newest state when one comes in between', async () => {
  const { refresh, unsubscribe } = manager.subscribe(record, { enableVerification: false });
  const verified = refresh();
  // With verification off, holding for 1,500 ms is proof enough.
  await wait(1_500);
  expect(await verified).toEqual({
    connectionType: 'wifi',
    isConnected: true,
    isInternetReachabilityVerified: true,
  });
  expect(probe).not.toHaveBeenCalled();

  const overtaken = refresh();
  await wait(1_000);
  device.goOffline();
  expect(await overtaken).toEqual({ ...NOTHING_KNOWN, connectionType: 'none' });

  device.goOnline();
  const abandoned = refresh();
  await wait(0);
  // Ending the last subscription has to settle the refresh in progress, or its caller would wait
  // for ever.
  unsubscribe();
  expect(await abandoned).toEqual(NOTHING_KNOWN);
  expect(await refresh()).toEqual(NOTHING_KNOWN);
});

it('shares one listener, which ends with its last subscriber and its options', async () => {
  manager.setOptions({ verificationUrl: 'https://elsewhere.test/', debounceMs: undefined });
  const first = manager.subscribe(record);
  await wait(1_500);
  // `bind` makes a different function, so each subscription removes a callback of its own. The
  // newcomer is told the current state at once, which is the third report.
  const second = manager.subscribe(record.bind(null));
  expect(reports).toEqual([VERIFYING, VERIFIED, VERIFIED]);
  first.unsubscribe();
  second.unsubscribe();
  device.goOffline();
  expect(reports).toHaveLength(3);

  device.goOnline();
  manager.subscribe(record);
  await wait(1_500);
  expect(probe.mock.calls.map(([url]) => url)).toEqual([
    'https://elsewhere.test/',
    INTERNET_REACHABILITY_URL,
  ]);
});
