import { openAsyncStore } from '@/platform/async-store';
import { SENTRY_EVENTS } from '../constants/eventNames';
import { SentryTracker } from '../reporting/crashReports';
import { shellLog } from '../reporting/log';
import { SHELL_STORAGE_KEYS } from '../shell/storageKeys';
import { compress, decompress } from './textCompression';

const store = openAsyncStore({
  secretKeys: [SHELL_STORAGE_KEYS.AUTH_TOKEN, SHELL_STORAGE_KEYS.PRIMARY_USER_TOKEN],
});

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * One operation after the other. A write that overtook the migration would leave a text that
 * nobody can read, and a read in the middle of it would find nothing.
 */
function inTurn<T>(operation: () => Promise<T>): Promise<T> {
  const turn = lastTurn.then(operation);
  lastTurn = turn.catch(() => {});
  return turn;
}

/** Writes the JSON text of the value. Failures are logged, never thrown. */
export function storeLocalData(key: string, value: unknown): Promise<void> {
  return inTurn(async () => {
    try {
      const isPlain = await readsPlainTexts();
      const text = JSON.stringify(value);
      if (text === undefined) await store.remove(key);
      else await store.set(key, JSON.stringify(isPlain ? text : compress(text)));
    } catch (error) {
      shellLog.error(`storeLocalData ${key}`, error);
    }
  });
}

/** Absent when nothing readable is stored. */
export function retrieveLocalData<T = unknown>(key: string): Promise<T | undefined> {
  return inTurn(async () => {
    try {
      const isPlain = await readsPlainTexts();
      const stored = await store.get(key);
      if (!stored) return undefined;
      const text = isPlain ? JSON.parse(stored) : decompress(stored);
      return text ? JSON.parse(text) : undefined;
    } catch (error) {
      shellLog.error(`retrieveLocalData ${key}`, error);
      return undefined;
    }
  });
}

export function removeLocalData(key: string): Promise<void> {
  return inTurn(async () => {
    try {
      await store.remove(key);
    } catch (error) {
      shellLog.error('removeLocalData', error);
    }
  });
}

/** Unpacks, once, what older versions stored compressed. */
export function migrateStorageData(): Promise<void> {
  return inTurn(migrate);
}

/** Whether texts are stored as they are. Until the migration has succeeded they are compressed. */
async function readsPlainTexts() {
  if (!(await store.get(SHELL_STORAGE_KEYS.COMPRESSION_OFF))) await migrate();
  return (await store.get(SHELL_STORAGE_KEYS.COMPRESSION_OFF)) === 'true';
}

async function migrate() {
  try {
    const keys = await store.keys();
    shellLog.debug('migrateStorageData keys', keys);
    if (keys.length === 0 || keys.includes(SHELL_STORAGE_KEYS.COMPRESSION_OFF)) return;

    const unpacked: [string, string][] = [];
    for (const [key, stored] of await store.getMany(keys)) {
      const text = stored ? decompress(stored) : '';
      // Entries of other components share the store and stay as they are.
      if (!text) continue;
      shellLog.debug(`Decompressed value for key ${key}`);
      unpacked.push([key, JSON.stringify(text)]);
    }
    if (unpacked.length > 0) await store.setMany(unpacked);
    await store.set(SHELL_STORAGE_KEYS.COMPRESSION_OFF, 'true');
  } catch (error) {
    if (!(error instanceof Error)) return;
    shellLog.error('migrateData', error);
    SentryTracker.error(SENTRY_EVENTS.LOCAL_STORAGE_MIGRATION_FAILED, error);
  }
}
