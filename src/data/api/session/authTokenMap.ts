import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getItemFromStorage } from '@/config/storage/keyValueStorage';

/** The raw tokens that requests carry, by the key under which each also lies in the fast store. */
export const authTokenMap = new Map<string, string | undefined>();

/** Called at start-up, before the first request. */
export function initAuthTokenMap() {
  for (const key of [STORAGE_KEYS.AUTH, STORAGE_KEYS.MAIN_ACCOUNT_AUTH]) {
    const token = getItemFromStorage(key, '');
    if (token) authTokenMap.set(key, token);
  }
}
