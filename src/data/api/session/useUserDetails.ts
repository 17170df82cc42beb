import { useEffect } from 'react';
import type { SessionUser } from '@/config/names/sessionUser';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import {
  getItemFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '@/config/storage/keyValueStorage';
import { queryClient } from '../cache/queryClient';
import { useAuthToken } from '../environment/useAuthToken';
import { authTokenMap } from './authTokenMap';
import { forgetFormerUser } from './formerUser';
import { loginArrived, loginDropped } from './loginTurn';
import { presentLoginChanged } from './presentLogin';
import { useUserStore } from './userStore';

/** Installs a login, wherever it was made, or a renewed token of the current one. */
export function handleUserDataUpdate(user: SessionUser) {
  const { token, expires_at: expiry, main_account: mainAccount } = user;
  if (user.id !== undefined) loginArrived(user.id);

  authTokenMap.set(STORAGE_KEYS.AUTH, token);
  authTokenMap.set(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, mainAccount?.token);
  forgetFormerUser(user);

  useUserStore.getState().setUserDetails(user);
  setItemToStorage(STORAGE_KEYS.AUTH, token ?? '');
  setItemToStorage(STORAGE_KEYS.AUTH_TOKEN_EXPIRY, String(expiry ?? ''));
  setItemToStorage(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, mainAccount?.token ?? '');
  setItemToStorage(
    STORAGE_KEYS.MAIN_ACCOUNT_AUTH_TOKEN_EXPIRY,
    String(mainAccount?.expires_at ?? ''),
  );
}

/** Drops the login on this device. */
export function resetUserData() {
  if (authTokenMap.get(STORAGE_KEYS.AUTH)) {
    presentLoginChanged();
    loginDropped();
  }
  authTokenMap.clear();
  useUserStore.getState().resetUserDetails();
  setItemToStorage(STORAGE_KEYS.AUTH, '');
  setItemToStorage(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, '');
  removeItemFromStorage(STORAGE_KEYS.LIVE_CHAT);
  // A renewed token that is still cached would replace that of the next login.
  queryClient.removeQueries({ queryKey: [CACHE_KEYS.TOKEN_REFRESH] });
}

function handleMainAccountUserDataUpdate(mainAccount: SessionUser['main_account']) {
  useUserStore.getState().setMainAccountUserDetails(mainAccount);
  setItemToStorage(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, mainAccount?.token ?? '');
}

/**
 * The session. One instance stays mounted for the life of the app: it is what completes a logout
 * once the stored token is gone, whoever removed it.
 */
export function useUserDetails() {
  const { isAuthenticated } = useAuthToken();
  const userData = useUserStore(({ user }) => user);
  const handleSetUser = useUserStore(({ setUserDetails }) => setUserDetails);

  useEffect(() => {
    // A login may have arrived since this was drawn.
    if (!isAuthenticated && !getItemFromStorage(STORAGE_KEYS.AUTH, '')) resetUserData();
  }, [isAuthenticated]);

  return {
    handleUserDataUpdate,
    handleMainAccountUserDataUpdate,
    handleSetUser,
    resetUserData,
    userData,
  };
}
