import { openKeyValueStore } from '@/platform/key-value-store';
import { STORAGE_KEYS } from '../names/storageKeys';

export const CURRENT_STORAGE_VERSION = 1;

/** The one fast store. Only the few entries that live outside the envelope go through it directly. */
export const keyValueStore = openKeyValueStore({
  tokenKeys: [
    STORAGE_KEYS.AUTH,
    STORAGE_KEYS.AUTH_TOKEN_EXPIRY,
    STORAGE_KEYS.LIVE_CHAT,
    STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE,
    STORAGE_KEYS.LOGIN_USER_ID,
    STORAGE_KEYS.MAIN_ACCOUNT_AUTH,
    STORAGE_KEYS.MAIN_ACCOUNT_AUTH_TOKEN_EXPIRY,
  ],
  userKey: STORAGE_KEYS.LOGIN_USER_ID,
});

/** The record under a key. Stored data outlives the version of the client that wrote it. */
interface StoredValueEnvelope<T> {
  /** Absent when an absent value was stored. */
  value?: T;
  version?: unknown;
}

export function setItemToStorage(key: string, value: unknown) {
  keyValueStore.set(key, JSON.stringify({ value, version: CURRENT_STORAGE_VERSION }));
}

/**
 * Reads a value back. An envelope of an older version is rewritten, with `migrateValue` in place
 * of the old value when one is passed. What is not an envelope stays as it is and reads as
 * `defaultValue`. Absent only when an absent value was stored.
 */
export function getItemFromStorage<T>(
  key: string,
  defaultValue: T,
  migrateValue?: T,
): T | undefined {
  try {
    const stored: unknown = JSON.parse(keyValueStore.getString(key) || 'null');
    if (typeof stored !== 'object' || stored === null) return defaultValue;
    const { value, version } = stored as StoredValueEnvelope<T>;

    if (!isOutdated(version)) return value;
    if (migrateValue !== undefined) {
      setItemToStorage(key, migrateValue);
      return migrateValue;
    }
    // A record that somebody stored without an envelope: rewriting it would lose it.
    if (version === undefined && value === undefined) return defaultValue;
    setItemToStorage(key, value);
    return value;
  } catch {
    return defaultValue;
  }
}

/** Versions count as numbers, whatever they were written as; one that is no number is current. */
function isOutdated(version: unknown) {
  return version === undefined || Number(version) < CURRENT_STORAGE_VERSION;
}

export function removeItemFromStorage(key: string) {
  keyValueStore.remove(key);
}

export function clearStorage() {
  keyValueStore.clear();
}

/** Every key in the store, whatever its entry holds. */
export function getAllInstances() {
  return keyValueStore.keys();
}

export function checkStorageKey(key: string) {
  return keyValueStore.contains(key);
}

/** Where persisted state stores keep their text; an empty text restores nothing. */
export function createKeyValuePersistor() {
  return {
    getItem: (name: string) => getItemFromStorage(name, '') ?? '',
    setItem: (name: string, value: string) => setItemToStorage(name, value),
    removeItem: (name: string) => removeItemFromStorage(name),
  };
}
