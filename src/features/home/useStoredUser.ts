import { useEffect } from 'react';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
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
    handleSetUser({ ...profile, ...(token && { main_account: { token } }) });
  }, [isAuthenticated, profile, userData, handleSetUser]);
}
