import { plainToast } from '@/design-system/toasts/plainToast';
import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import { share } from '@/platform/share';
import { requestPermissionAndDownloadFile, storeBase64ImagesInFilesystem } from './downloads';
import { extensionOfType, getFilenameWithTimestamp, safeFileName } from './fileNames';
import { launchShareOpen, launchShareSingle } from './nativeShare';

const t = (key: string) => key;
const webViewRef = { current: null };
const FAILED = 'Something went wrong. Please try again in sometime';
let toasts: string[];

beforeEach(() => {
  toasts = [];
  for (const kind of ['success', 'error'] as const) {
    jest.spyOn(plainToast, kind).mockImplementation((...[text]) => toasts.push(text));
  }
});
afterEach(() => jest.restoreAllMocks());

it.each([
  ['statement.pdf', 'pdf', /^statement_\d{13}\.pdf$/],
  ['chart.final.png', 'jpeg', /^chart_\d{13}\.jpeg$/],
  ['trades.2024.csv', undefined, /^trades_\d{13}\.csv$/],
  ['@/databases/trades.csv', undefined, /^trades_\d{13}\.csv$/],
  ['notes', undefined, /^notes_\d{13}$/],
  ['cards.v2/notes', undefined, /^notes_\d{13}$/],
  ['a.csv', extensionOfType('x/../../y'), /^a_\d{13}\.csv$/],
  ['a.csv', extensionOfType('text/plain; charset=utf-8'), /^a_\d{13}\.plain$/],
])('names the download of %s (%s)', (name, extension, expected) => {
  expect(getFilenameWithTimestamp(name, extension)).toMatch(expected);
});

it.each([
  ['..', 'file'],
  ['a/', 'file'],
  ['c:\\pictures\\pnl.png', 'pnl.png'],
  ['pnl\u0000\n.png', 'pnl.png'],
])('makes of the name %j a plain one', (name, expected) => {
  expect(safeFileName(name)).toBe(expected);
});

it('calls a download done only when the server gave the file', async () => {
  const file = { fileName: 'a.pdf', mimeType: 'application/pdf', webViewRef, t };
  const fetchFile = jest.spyOn(globalThis, 'fetch');
  fetchFile.mockResolvedValue(new Response('', { status: 403 }));
  await requestPermissionAndDownloadFile({ ...file, url: 'https://exchange.test/a' });
  await requestPermissionAndDownloadFile({ ...file, url: 'file:///data/client' });
  expect(fetchFile).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual([FAILED, FAILED]);

  toasts = [];
  jest.spyOn(files, 'download').mockResolvedValue(undefined);
  await requestPermissionAndDownloadFile({ ...file, url: 'https://exchange.test/a' });
  expect(toasts).toEqual(['File downloaded. Please check your downloads folder.']);
});

it('saves a picture under its own name, without what stands before its data', async () => {
  const save = jest.spyOn(files, 'saveBase64').mockResolvedValue();
  const ask = jest.spyOn(permissions, 'request');
  await storeBase64ImagesInFilesystem({
    fileName: 'cards/pnl.png',
    data: 'data:image/png;base64,AAAA',
    t,
  });
  expect(save).toHaveBeenCalledWith('pnl.png', 'AAAA', 'image/png');
  expect(ask).not.toHaveBeenCalled();
  expect(toasts).toEqual(['Image downloaded. Please check your downloads folder.']);
});

const notInstalled = Object.assign(new Error('No'), {
  userInfo: { NSLocalizedFailureReason: 'Not installed' },
});

it.each([
  ['shared', undefined, []],
  ['no app for it', notInstalled, []],
  ['failed', new Error('No'), [FAILED]],
])('tells of the share sheet only what matters: %s', async (_name, failure, expected) => {
  const open = jest.spyOn(share, 'open');
  if (failure) open.mockRejectedValue(failure);
  else open.mockResolvedValue();
  await launchShareOpen({ message: 'Hello' });
  expect(open).toHaveBeenCalledWith({ message: 'Hello', failOnCancel: false });
  expect(toasts).toEqual(expected);
});

it.each([
  ['whatsapp', true, 'com.whatsapp', []],
  ['whatsapp', false, 'com.whatsapp', ['App unavailable. Try downloading or use other apps']],
  ['constructor', true, undefined, ['App unavailable. Try downloading or use other apps']],
])('shares to %s when it is there: %s', async (social, isThere, packageName, expected) => {
  const isInstalled = jest.spyOn(share, 'isInstalled').mockResolvedValue(isThere);
  const openApp = jest.spyOn(share, 'openApp').mockResolvedValue();
  await launchShareSingle({ social, message: 'Hello' });
  expect(isInstalled.mock.calls).toEqual(packageName ? [[packageName]] : []);
  expect(openApp).toHaveBeenCalledTimes(expected.length === 0 ? 1 : 0);
  expect(toasts).toEqual(expected);
});

it('names shared pictures plainly, whatever the page calls them', async () => {
  const open = jest.spyOn(share, 'open').mockResolvedValue();
  await launchShareOpen({ url: 'data:image/png;base64,AAAA', filename: '@/databases/pnl' });
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ filename: 'pnl' }));
});
