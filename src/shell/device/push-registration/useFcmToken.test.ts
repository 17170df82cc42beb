import { SentryTracker } from '@/config/reporting/crashReports';
import { SHELL_STORAGE_KEYS } from '@/config/shell/storageKeys';
import { retrieveLocalData, storeLocalData } from '@/config/storage/asyncStorage';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { loginDropped } from '@/data/api/session/loginTurn';
import { deviceInfo } from '@/platform/device-info';
import { pushMessages } from '@/platform/push-messages';
import { voidPushAddress } from '@/shell/services/push/pushAddress';
import { isFCMTokenExpired, refreshFCMToken, saveFCMTokenToServer } from './useFcmToken';

const { FCM_TOKEN_CREATED_AT, USER_ID } = SHELL_STORAGE_KEYS;
let reports: string[];
let request: jest.SpiedFunction<typeof fetch>;

beforeEach(async () => {
  jest.useFakeTimers();
  reports = [];
  jest
    .spyOn(SentryTracker, 'error')
    .mockImplementation((_key, error) => void reports.push((error as Error).message));
  jest.spyOn(pushMessages, 'readToken').mockResolvedValue('push-token');
  jest.spyOn(deviceInfo, 'readUniqueId').mockResolvedValue('phone-id');
  request = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({}));
  await storeLocalData(FCM_TOKEN_CREATED_AT, undefined);
  await storeLocalData(USER_ID, undefined);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('registers the device for the user and remembers when', async () => {
  useDeviceDetailsStore.setState({ uid: undefined });
  await saveFCMTokenToServer('7', 'login-token');
  const [address, sent] = request.mock.calls[0] ?? [];
  expect(address).toMatch(/\/v2\/users\/register_fcm$/);
  expect(sent?.headers).toEqual({
    Accept: 'application/json',
    Authorization: 'login-token',
    'Content-Type': 'application/json',
  });
  expect(JSON.parse(String(sent?.body))).toEqual({
    device_id: 'phone-id',
    fcm_token: 'push-token',
  });
  expect(await retrieveLocalData(USER_ID)).toBe('7');
  expect(Date.parse(String(await retrieveLocalData(FCM_TOKEN_CREATED_AT)))).not.toBeNaN();
});

it.each(['', 'OK'])('takes the answer "%s" for a success', async (text) => {
  request.mockResolvedValue(new Response(text));
  await saveFCMTokenToServer('7', 'login-token');
  expect(reports).toEqual([]);
  expect(await retrieveLocalData(USER_ID)).toBe('7');
});

it.each([
  [
    'the exchange refuses',
    () => request.mockResolvedValue(Response.json({ error: { code: 'no' } }, { status: 401 })),
    JSON.stringify({ status: 401, code: 'no' }, null, 2),
  ],
  ['there is no network', () => request.mockRejectedValue(new Error('offline')), 'offline'],
  [
    'the phone has no push token',
    () => jest.spyOn(pushMessages, 'readToken').mockResolvedValue(''),
    'Device Id or FCM Token is empty',
  ],
])('reports, and tries again next time, when %s', async (_name, fail, report) => {
  fail();
  await saveFCMTokenToServer('7', 'login-token');
  expect(reports).toEqual([report]);
  expect(await retrieveLocalData(FCM_TOKEN_CREATED_AT)).toBeUndefined();
});

it.each([
  ['the request was lost', () => request.mockRejectedValueOnce(new Error('offline'))],
  [
    'the exchange was in trouble',
    () => request.mockResolvedValueOnce(Response.json({}, { status: 503 })),
  ],
  [
    'too many phones asked at once',
    () => request.mockResolvedValueOnce(new Response('slow down', { status: 429 })),
  ],
  [
    "a hotel's network answered",
    () => request.mockResolvedValueOnce(new Response('<html>Welcome</html>')),
  ],
  ['the answer was cut off', () => request.mockResolvedValueOnce(new Response('{"success":tr'))],
  [
    'the phone got no new address',
    () => jest.spyOn(pushMessages, 'readToken').mockRejectedValueOnce(new Error('offline')),
  ],
])(
  'registers the device after all when %s, but not for a user who has left',
  async (_name, fail) => {
    fail();
    await refreshFCMToken('7', 'login-token');
    request.mockClear();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(request).toHaveBeenCalledTimes(1);

    fail();
    await refreshFCMToken('7', 'login-token');
    request.mockClear();
    loginDropped();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(request).not.toHaveBeenCalled();
  },
);

it('reports a phone that has no push service once, however often it asks', async () => {
  jest.spyOn(pushMessages, 'readToken').mockRejectedValue(new Error('no service'));
  await saveFCMTokenToServer('7', 'login-token');
  await jest.advanceTimersByTimeAsync(600_000);
  expect(pushMessages.readToken).toHaveBeenCalledTimes(11);
  expect(reports).toEqual(['no service']);
});

it.each([
  ['never', undefined, false],
  ['49 days ago', 49, false],
  ['51 days ago', 51, true],
])('knows whether a token registered %s is too old', async (_name, days, expected) => {
  const at = days && new Date(Date.now() - days * 24 * 60 * 60 * 1000).toISOString();
  await storeLocalData(FCM_TOKEN_CREATED_AT, at);
  expect(await isFCMTokenExpired()).toBe(expected);
});

it('registers no address under which a former user can still be reached', async () => {
  const voided = jest.spyOn(pushMessages, 'deleteToken').mockRejectedValue(new Error('offline'));
  voidPushAddress();
  await saveFCMTokenToServer('7', 'login-token');
  expect(request).not.toHaveBeenCalled();
  voided.mockResolvedValue();
  await saveFCMTokenToServer('7', 'login-token');
  expect(request).toHaveBeenCalledTimes(1);
});

it('keeps the registration when the phone does not give up its old token', async () => {
  jest.spyOn(pushMessages, 'deleteToken').mockRejectedValue(new Error('no service'));
  await refreshFCMToken('7', 'login-token');
  expect(request).not.toHaveBeenCalled();
});
