import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getAllInstances, removeItemFromStorage } from '@/config/storage/keyValueStorage';

const KEPT_KEYS: ReadonlySet<string> = new Set([
  STORAGE_KEYS.THEME,
  STORAGE_KEYS.AUTH,
  STORAGE_KEYS.QR_LOGIN_CROSSED,
  STORAGE_KEYS.DEVELOPER_OPTIONS,
  STORAGE_KEYS.BELL_ALERTS_LAST_ACTIVE_TIME,
]);

/** Empties the fast store, whoever wrote to it. The user stays logged in. */
export async function clearLocalStorage() {
  for (const key of getAllInstances()) {
    if (!KEPT_KEYS.has(key)) removeItemFromStorage(key);
  }
}
