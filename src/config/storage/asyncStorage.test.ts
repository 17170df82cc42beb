/*
 * Checks the storage helpers against localStorage, looking both at what they answer and at the raw
 * entries under the prefix. Compressed entries stand for data from before the migration, which a
 * first read sets off by itself and which ends with COMPRESSION_OFF set to "true". Storage, mocks
 * and recorded vendor calls are emptied before each test, so every one starts unmigrated.
 */
import { vendorCalls } from '@/platform/vendor-recorder';
import { shellLog } from '../reporting/log';
import { SHELL_STORAGE_KEYS } from '../shell/storageKeys';
import {
  migrateStorageData,
  removeLocalData,
  retrieveLocalData,
  storeLocalData,
} from './asyncStorage';
import { compress } from './textCompression';

const PREFIX = 'client-async-store:';
const { COMPRESSION_OFF, AUTH_TOKEN, THEME, USER_ID } = SHELL_STORAGE_KEYS;

const stored = (key: string) => localStorage.getItem(PREFIX + key);
const storeCompressed = (key: string, value: unknown) =>
  localStorage.setItem(PREFIX + key, JSON.stringify(compress(JSON.stringify(value))));

// Jest lifts this call above the imports, so the storage module receives the fake log.
jest.mock('../reporting/log', () => ({ shellLog: { debug: jest.fn(), error: jest.fn() } }));

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  jest.clearAllMocks();
  // An imported binding cannot be reassigned, so the shared array is emptied in place.
  vendorCalls.length = 0;
});

it.each([['a text'], [42], [{ id: 7, tags: ['x'] }], [null], [false]])(
  'reads back %j before and after the migration',
  async (value) => {
    await storeLocalData(THEME, value);
    expect(stored(COMPRESSION_OFF)).toBeNull();

    expect(await retrieveLocalData(THEME)).toEqual(value);
    expect(stored(COMPRESSION_OFF)).toBe('true');
    // The value is stringified twice: 42 becomes the text 42, which is then stored as a JSON
    // string, with quotes.
    expect(stored(THEME)).toBe(JSON.stringify(JSON.stringify(value)));

    await storeLocalData(THEME, value);
    expect(await retrieveLocalData(THEME)).toEqual(value);
  },
);

it('answers calls that arrive during the migration as if it were over', async () => {
  storeCompressed(USER_ID, 7);
  storeCompressed(THEME, 'dark');
  // This entry shares the prefix but is not compressed, and it must come through the migration
  // unchanged.
  localStorage.setItem(`${PREFIX}of another component`, '{"events":[]}');

  // The calls start together, without waiting for one another, yet must take effect in order:
  // USER_ID reads as 7 before its removal and as undefined after it. The gaps skip the results of
  // storing and removing.
  const [userId, , theme, , removed] = await Promise.all([
    retrieveLocalData(USER_ID),
    storeLocalData(THEME, 'light'),
    retrieveLocalData(THEME),
    removeLocalData(USER_ID),
    retrieveLocalData(USER_ID),
    migrateStorageData(),
  ]);

  expect([userId, theme, removed]).toEqual([7, 'light', undefined]);
  expect(stored(USER_ID)).toBeNull();
  expect(stored('of another component')).toBe('{"events":[]}');
});

it('reports a failed migration and tries again', async () => {
  storeCompressed(THEME, 'dark');
  const setItem = jest.spyOn(Object.getPrototypeOf(localStorage), 'setItem');
  // Only the first write fails; later ones reach the real setItem, so the second read can complete
  // the migration.
  setItem.mockImplementationOnce(() => {
    throw new Error('Disk full');
  });

  expect(await retrieveLocalData(THEME)).toBe('dark');
  expect(stored(COMPRESSION_OFF)).toBeNull();
  expect(vendorCalls).toEqual([
    expect.objectContaining({ call: 'captureException', service: 'crash-reporting' }),
  ]);

  expect(await retrieveLocalData(THEME)).toBe('dark');
  expect(stored(COMPRESSION_OFF)).toBe('true');
  setItem.mockRestore();
});

it('answers an unreadable entry with nothing and names its key in the log', async () => {
  // With the migration marked as done, the broken entry is met by the read itself.
  localStorage.setItem(PREFIX + COMPRESSION_OFF, 'true');
  localStorage.setItem(PREFIX + THEME, '{broken');

  expect(await retrieveLocalData(THEME)).toBeUndefined();
  expect(shellLog.error).toHaveBeenCalledWith(`retrieveLocalData ${THEME}`, expect.any(Error));
});

it('never logs what it unpacks', async () => {
  await storeLocalData(AUTH_TOKEN, 'my-token');
  await migrateStorageData();

  expect(await retrieveLocalData(AUTH_TOKEN)).toBe('my-token');
  expect(shellLog.debug).toHaveBeenCalledWith(expect.stringContaining(AUTH_TOKEN));
  // The key may appear in the log but the value may not, so the arguments of all debug calls are
  // searched.
  expect(JSON.stringify(jest.mocked(shellLog.debug).mock.calls)).not.toContain('my-token');
});
