import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { SentryTracker } from '@/config/reporting/crashReports';
import { SHELL_STORAGE_KEYS } from '@/config/shell/storageKeys';
import { retrieveLocalData } from '@/config/storage/asyncStorage';
import { getItemFromStorage } from '@/config/storage/keyValueStorage';
import { i18n } from '@/config/texts/i18n';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { plainToast } from '@/design-system/toasts/plainToast';
import { files } from '@/platform/files';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { HyperKycManager } from '@/shell/services/kyc-launcher/HyperKycManager';
import { dispatchPageMessage } from './dispatchPageMessage';
import type { PageHost } from './PageHost';
import { posted, scriptedHost } from './testing/scriptedHost';

let calls: unknown[][];
let host: PageHost;
const post = (name: string, payload?: unknown) => dispatchPageMessage(posted(name, payload), host);

beforeEach(() => {
  calls = [];
  host = scriptedHost((call, ...args) => {
    const route = /"route":"(.*?)"/.exec(String(args[0]))?.[1];
    calls.push(route ? ['page', route] : [call, ...args]);
  });
  useWebViewStore.setState({ isOnWebApplication: true });
});
afterEach(() => jest.restoreAllMocks());

const home = ['navigate', 'Home'];
const pageHome = [['clearHistory'], ['page', '/home']];

it.each([
  ['nowhere else', undefined, {}, [home]],
  ['nowhere else, page resets', undefined, { reset: true }, pageHome],
  ['nowhere else, both', undefined, { reset: true, navigateToHome: true }, [...pageHome, home]],
  ['a native screen', 'Account', {}, [['navigate', 'Account']]],
  [
    'a native screen, page resets',
    'Account',
    { reset: true },
    [['navigate', 'Account'], ...pageHome],
  ],
  ['native markets', 'Markets', {}, [home]],
])('goes home from the page for a user from %s', async (_name, screen, payload, expected) => {
  webViewObjects.setIsFromNonHomeScreen(screen !== undefined, screen ?? 'Home');
  await post('GO_TO_HOME', payload);
  expect(calls).toEqual(expected);
  expect(webViewObjects.isFromNonHomeScreen).toBe(false);
});

it('shows the notice of heavy load in place of the home screen', async () => {
  useSettingsSlice.setState({ appStatus: 'degraded_mode' });
  await post('GO_TO_HOME', {});
  useSettingsSlice.setState({ appStatus: 'live' });
  expect(calls).toEqual([['navigate', 'DegradedModeNotifyScreen']]);
});

it.each([
  ['https://elsewhere.test/a?b=c', true],
  ['mailto:help@example.test', true],
  ['upi://pay?pa=exchange', true],
  ['JavaScript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['intent://scan/#Intent;scheme=zxing;end', false],
  ['file:///data/user/0/client', false],
  ['/a/path', false],
])('hands %s to the system: %s', async (url, isOpened) => {
  const open = jest.spyOn(links, 'open').mockRejectedValue(new Error('no app'));
  await post('OPEN_LINK_IN_EXTERNAL_BROWSER', { url });
  expect(open).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});

it('follows the theme and the language of the page', async () => {
  await post('THEME_CHANGE', { theme: 'indian_light' });
  expect(calls).toEqual([['setColorScheme', 'light']]);
  expect(await retrieveLocalData(SHELL_STORAGE_KEYS.THEME)).toBe('light');
  expect(getItemFromStorage(STORAGE_KEYS.THEME, '')).toBe('ind_light');

  await post('LOCALE_CHANGE', { locale: 'IT' });
  expect([i18n.language, await retrieveLocalData(SHELL_STORAGE_KEYS.LANGUAGE)]).toEqual([
    'it',
    'IT',
  ]);
});

it('downloads pictures and files with what the page leaves out', async () => {
  const download = jest.spyOn(files, 'download').mockResolvedValue(undefined);
  jest.spyOn(plainToast, 'success').mockReturnValue('');
  await post('FILE_DOWNLOAD_REQUEST', {
    url: '',
    imageUrl: 'https://a.test/1',
    fileName: 'pnl.jpg',
  });
  await post('FILE_DOWNLOAD_REQUEST', {
    url: 'https://a.test/2',
    fileName: 'a.csv',
    mimeType: null,
  });
  expect(download.mock.calls.map(([file]) => file)).toEqual([
    {
      address: 'https://a.test/1',
      name: expect.stringMatching(/^pnl_\d+\.png$/),
      mimeType: 'image/png',
    },
    {
      address: 'https://a.test/2',
      name: expect.stringMatching(/^a_\d+\.csv$/),
      mimeType: undefined,
    },
  ]);
  expect(calls).toEqual([
    ['inject', expect.stringContaining('isPermissionGranted=true')],
    ['inject', expect.stringContaining('isPermissionGranted=true')],
  ]);
});

it.each([
  ['granted', true],
  ['blocked', false],
] as const)('answers whether the client may notify: %s', async (status, granted) => {
  jest.spyOn(permissions, 'request').mockResolvedValue(status);
  await post('CHECK_NOTIFICATION_PERMISSION');
  expect(calls.at(-1)?.[1]).toContain(`{"granted":${granted}}`);
});

it.each([
  ['granted', 'https://vendor.test/check', [['navigate', 'IDFY_KYC_WEBVIEW']]],
  ['blocked', 'https://vendor.test/check', []],
  ['granted', 'http://vendor.test/check', []],
] as const)('opens an identity check with the camera %s at %s', async (status, url, expected) => {
  jest.spyOn(permissions, 'request').mockResolvedValue(status);
  await post('LAUNCH_IDFY_KYC_WEBVIEW', { url });
  expect(calls).toEqual(expected.map((call) => [...call, { url }]));
});

it.each([
  ['a number', 4711, '4711'],
  ['null', null, undefined],
])('starts an identity check whose unique id is %s', async (_name, uniqueId, expected) => {
  const launch = jest.fn();
  HyperKycManager.instance = { launch };
  await post('LAUNCH_HYPERVERGE_SDK_KYC', { workflowId: 'w', transactionId: 301, uniqueId });
  expect(launch.mock.calls).toMatchObject([[{ uniqueId: expected }, expect.any(Function)]]);
});

it('reports broken messages and remembers good ones without anything secret', async () => {
  const report = jest.spyOn(SentryTracker, 'error').mockReturnValue();
  const crumb = jest.spyOn(SentryTracker, 'crumb').mockReturnValue();
  const text = '{"token":"s3cret","user":{"token":"s3cret"}';
  await dispatchPageMessage({ ...posted(''), text }, host);
  const [, error, extra] = report.mock.calls[0] ?? [];
  expect(extra).toEqual({
    event: { length: text.length, start: expect.any(String) },
    name: 'Web View Message Parsing Error',
  });
  expect(JSON.stringify([String(error), error, extra])).not.toContain('s3cret');

  await post('BLOB_DOWNLOAD_REQUEST', { data: 's3cret', filename: 'a.txt', url: 'data:,s3cret' });
  expect(crumb).toHaveBeenCalledWith({
    category: 'webview message',
    message: 'BLOB_DOWNLOAD_REQUEST',
    type: 'info',
    data: { filename: 'a.txt' },
  });
});
