import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getAllInstances, removeItemFromStorage } from '@/config/storage/keyValueStorage';

const KEPT_KEYS: ReadonlySet<string> = new Set([
  STORAGE_KEYS.THEME,
  STORAGE_KEYS.AUTH,
  STORAGE_KEYS.QR_LOGIN_CROSSED,
  STORAGE_KEYS.DEVELOPER_OPTIONS,
  STORAGE_KEYS.BELL_ALERTS_LAST_ACTIVE_TIME,
  // The web application would go on with a login that has ended, and push messages with its user.
  STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE,
  STORAGE_KEYS.ENDED_TOKENS,
  STORAGE_KEYS.HELD_TOKENS,
  STORAGE_KEYS.FORMER_USERS_PUSH_ADDRESS,
]);

/** Empties the fast store, whoever wrote to it. The user stays logged in. */
export async function clearLocalStorage() {
  for (const key of getAllInstances()) {
    if (!KEPT_KEYS.has(key)) removeItemFromStorage(key);
  }
}
