import { useEffect } from 'react';
import type { SessionUser } from '@/config/names/sessionUser';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { removeLocalData } from '@/config/storage/asyncStorage';
import {
  getItemFromStorage,
  keyValueStore,
  removeItemFromStorage,
  setItemToStorage,
} from '@/config/storage/keyValueStorage';
import { queryClient } from '../cache/queryClient';
import { useAuthToken } from '../environment/useAuthToken';
import { authTokenMap } from './authTokenMap';
import { forgetHeldTokens, heldTokensEnded, tokenHeld } from './endedTokens';
import { forgetIdentity } from './forgetIdentity';
import { forgetLostUser } from './forgetLostUser';
import { forgetFormerUser, formerUserId } from './formerUser';
import { loginArrived, loginDropped } from './loginTurn';
import { presentLoginChanged } from './presentLogin';
import { useUserStore } from './userStore';

/** Installs a login, wherever it was made, or a renewed token of the current one. */
export function handleUserDataUpdate(user: SessionUser) {
  const { token, expires_at: expiry, main_account: mainAccount } = user;
  if (user.id !== undefined) loginArrived(user.id);
  // With both: whoever logs out of a sub-account leaves the main one too.
  for (const held of [token, mainAccount?.token]) if (held) tokenHeld(held);

  authTokenMap.set(STORAGE_KEYS.AUTH, token);
  authTokenMap.set(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, mainAccount?.token);
  forgetFormerUser(user);

  useUserStore.getState().setUserDetails(user);
  setItemToStorage(STORAGE_KEYS.LOGIN_USER_ID, String(user.id ?? ''));
  setItemToStorage(STORAGE_KEYS.AUTH, token ?? '');
  setItemToStorage(STORAGE_KEYS.AUTH_TOKEN_EXPIRY, String(expiry ?? ''));
  setItemToStorage(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, mainAccount?.token ?? '');
  setItemToStorage(
    STORAGE_KEYS.MAIN_ACCOUNT_AUTH_TOKEN_EXPIRY,
    String(mainAccount?.expires_at ?? ''),
  );
}

/**
 * Drops the login on this device, with all that is kept here for its user or known of them elsewhere.
 * Every login ends here, whoever ended it. What the cache holds is up to the caller.
 */
export function resetUserData() {
  const wasLoggedIn = Boolean(authTokenMap.get(STORAGE_KEYS.AUTH));
  authTokenMap.clear();
  useUserStore.getState().resetUserDetails();
  setItemToStorage(STORAGE_KEYS.AUTH, '');
  setItemToStorage(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, '');
  removeItemFromStorage(STORAGE_KEYS.LOGIN_USER_ID);
  forgetHeldTokens();
  removeItemFromStorage(STORAGE_KEYS.LIVE_CHAT);
  // The next user starts with hidden balances.
  removeItemFromStorage(STORAGE_KEYS.BALANCE_DETAILS);
  // A number of logins, which says nothing of another user's.
  removeItemFromStorage(STORAGE_KEYS.INCOME_SOURCE_DISMISSED);
  // The shell keeps a copy of the token, with which this phone could still approve logins.
  void removeLocalData(STORAGE_KEYS.AUTH_TOKEN);
  void removeLocalData(STORAGE_KEYS.AUTH_TOKEN_EXPIRY);
  void removeLocalData(STORAGE_KEYS.USER_ID);
  // A renewed token that is still cached would replace that of the next login.
  queryClient.removeQueries({ queryKey: [CACHE_KEYS.TOKEN_REFRESH] });

  if (!wasLoggedIn) return;
  presentLoginChanged();
  loginDropped();
  forgetIdentity();
}

/** Called before a login is installed: over that of somebody else, only half of the former user would go. */
export function endLoginOfOther({ id }: SessionUser) {
  const formerId = formerUserId();
  const isLoggedIn = Boolean(authTokenMap.get(STORAGE_KEYS.AUTH));
  if (!isLoggedIn || formerId === undefined || String(formerId) === String(id)) return;
  heldTokensEnded();
  resetUserData();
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
    if (isAuthenticated || getItemFromStorage(STORAGE_KEYS.AUTH, '')) return;
    // The next start may find the login again.
    if (keyValueStore.isPassing && !authTokenMap.get(STORAGE_KEYS.AUTH)) return;
    void forgetLostUser();
    resetUserData();
  }, [isAuthenticated]);

  return {
    handleUserDataUpdate,
    handleMainAccountUserDataUpdate,
    handleSetUser,
    resetUserData,
    userData,
  };
}
