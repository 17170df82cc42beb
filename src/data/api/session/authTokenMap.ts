import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getItemFromStorage, removeItemFromStorage } from '@/config/storage/keyValueStorage';
import { isString } from '@/config/values/valueTests';

const { AUTH, AUTH_TOKEN_EXPIRY, MAIN_ACCOUNT_AUTH } = STORAGE_KEYS;

/** The raw tokens that requests carry, by the key under which each also lies in the fast store. */
export const authTokenMap = new Map<string, string | undefined>();

let tokenExpiredAtStart: string | undefined;

/** Called at start-up, before the first request. */
export function initAuthTokenMap() {
  for (const key of [AUTH, MAIN_ACCOUNT_AUTH]) {
    const token = getItemFromStorage<unknown>(key, '');
    if (!isString(token)) removeItemFromStorage(key);
    else if (token) authTokenMap.set(key, token);
  }
  const expiry = Number(getItemFromStorage<unknown>(AUTH_TOKEN_EXPIRY, ''));
  tokenExpiredAtStart =
    expiry > 0 && expiry * 1000 < Date.now() ? authTokenMap.get(AUTH) : undefined;
}

/**
 * Whether the present login had run out before the client was opened, as far as the phone's clock can
 * tell. Whoever comes back after a day need not be told that it has ended.
 */
export const hadExpiredAtStart = () =>
  tokenExpiredAtStart !== undefined && tokenExpiredAtStart === authTokenMap.get(AUTH);
