import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { removeLocalData } from '@/config/storage/asyncStorage';
import { removeItemFromStorage } from '@/config/storage/keyValueStorage';
import { ports } from '../ports';
import { forgetIdentity } from './forgetIdentity';
import { tellPageOfLogin } from './loginNews';
import { loginEnded } from './loginTurn';
import { removeLogoutQueries } from './removeLogoutQueries';
import { resetUserData } from './useUserDetails';

/** Logs out here and in the web application. The server is not told. */
export function handleLogout() {
  loginEnded();
  ports.navigation.popToTop();
  resetUserData();
  tellPageOfLogin({});
  removeLogoutQueries();
  // The next user starts with hidden balances.
  removeItemFromStorage(STORAGE_KEYS.BALANCE_DETAILS);
  // The shell keeps a copy of the token, with which this phone could still approve logins.
  void removeLocalData(STORAGE_KEYS.AUTH_TOKEN);
  void removeLocalData(STORAGE_KEYS.USER_ID);
  forgetIdentity();
}

export const useLogout = () => ({ handleLogout });
