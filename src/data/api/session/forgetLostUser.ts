import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { retrieveLocalData } from '@/config/storage/asyncStorage';
import { authTokenMap } from './authTokenMap';
import { forgetIdentity } from './forgetIdentity';

/**
 * At a start without a login. Where the phone has lost it together with its store, nobody has told the
 * outside services, and whoever comes next would get the former user's messages.
 */
export async function forgetLostUser() {
  const isLoggedIn = () => Boolean(authTokenMap.get(STORAGE_KEYS.AUTH));
  if (isLoggedIn()) return;
  const userId = await retrieveLocalData(STORAGE_KEYS.USER_ID);
  if (userId && !isLoggedIn()) forgetIdentity();
}
