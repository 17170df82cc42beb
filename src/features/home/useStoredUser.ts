import { useEffect } from 'react';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getItemFromStorage } from '@/config/storage/keyValueStorage';
import { isEmpty } from '@/config/values/valueTests';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useProfileQuery } from '@/data/api/profile/useProfileQuery';
import { authTokenMap } from '@/data/api/session/authTokenMap';
import { useUserDetails } from '@/data/api/session/useUserDetails';

/**
 * After a start the login is known by its token alone. The profile tells whose it is, but outlives
 * the login in the cache.
 */
export function useStoredUser() {
  const { isAuthenticated } = useAuthToken();
  const { userData, handleSetUser } = useUserDetails();
  const profile = useProfileQuery().data?.result;

  useEffect(() => {
    if (!isAuthenticated || isEmpty(profile) || !isEmpty(userData)) return;
    // Without it nothing would lead back from the sub-account that the user has switched to.
    const token = authTokenMap.get(STORAGE_KEYS.MAIN_ACCOUNT_AUTH);
    // And without this one the login would not be renewed, and end amid a trade.
    const expiry = Number(getItemFromStorage<unknown>(STORAGE_KEYS.AUTH_TOKEN_EXPIRY, ''));
    handleSetUser({
      ...profile,
      ...(token && { main_account: { token } }),
      ...(expiry > 0 && { expires_at: expiry }),
    });
  }, [isAuthenticated, profile, userData, handleSetUser]);
}
