import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { removeLocalData } from '@/config/storage/asyncStorage';
import { getItemFromStorage, removeItemFromStorage } from '@/config/storage/keyValueStorage';
import { forgetIdentity } from './forgetIdentity';
import { tellPageOfLogin } from './loginNews';
import { removeLogoutQueries } from './removeLogoutQueries';
import { getMinutesUntilTokenExpiry } from './tokenExpiry';
import { useUserStore } from './userStore';

/** Called at start-up, before the first view: a login that ran out while the app was closed ends. */
export function checkAuthTokenExpiryAndLogout() {
  const token = getItemFromStorage(STORAGE_KEYS.AUTH, '');
  const expiry = getItemFromStorage<number | string>(STORAGE_KEYS.AUTH_TOKEN_EXPIRY, 0);
  if (token && expiry && getMinutesUntilTokenExpiry(expiry) <= 0) logout();
}

/** Forgets the login on this device alone: there is no page, no navigator and no request yet. */
export function logout() {
  removeLogoutQueries();
  useUserStore.getState().resetUserDetails();
  tellPageOfLogin({});

  for (const key of [
    STORAGE_KEYS.USER_ID,
    STORAGE_KEYS.AUTH_TOKEN,
    STORAGE_KEYS.AUTH_TOKEN_EXPIRY,
  ]) {
    void removeLocalData(key);
  }
  for (const key of [
    STORAGE_KEYS.AUTH_TOKEN_EXPIRY,
    STORAGE_KEYS.AUTH,
    STORAGE_KEYS.USER_ID,
    STORAGE_KEYS.BALANCE_DETAILS,
    STORAGE_KEYS.LIVE_CHAT,
    STORAGE_KEYS.MAIN_ACCOUNT_AUTH,
    STORAGE_KEYS.MAIN_ACCOUNT_AUTH_TOKEN_EXPIRY,
  ]) {
    removeItemFromStorage(key);
  }

  forgetIdentity();
}
