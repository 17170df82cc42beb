import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { resetMixPanel } from '@/config/reporting/analytics';
import { log } from '@/config/reporting/log';
import { removeLocalData } from '@/config/storage/asyncStorage';
import { removeItemFromStorage } from '@/config/storage/keyValueStorage';
import { tellPageOfLogin } from '../session/loginNews';
import { useUserStore } from '../session/userStore';

/**
 * Drops a login that the server no longer accepts. The unit that watches the stored token does the
 * rest; what the user's queries hold stays cached.
 */
export function clearUserData() {
  useUserStore.getState().resetUserDetails();
  removeItemFromStorage(STORAGE_KEYS.USER);
  removeItemFromStorage(STORAGE_KEYS.AUTH);
  void removeLocalData(STORAGE_KEYS.AUTH_TOKEN);
  tellPageOfLogin({});
  log.info('User data cleared due to auth error');
  resetMixPanel();
}
