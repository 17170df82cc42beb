import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { log } from '@/config/reporting/log';
import { removeItemFromStorage } from '@/config/storage/keyValueStorage';
import { heldTokensEnded } from '../session/endedTokens';
import { tellPageOfLogin } from '../session/loginNews';

/**
 * Drops a login that the server no longer accepts. The unit that watches the stored token does the
 * rest; what the user's queries hold stays cached.
 */
export function clearUserData() {
  heldTokensEnded();
  removeItemFromStorage(STORAGE_KEYS.USER);
  removeItemFromStorage(STORAGE_KEYS.AUTH);
  tellPageOfLogin({});
  log.info('User data cleared due to auth error');
}
