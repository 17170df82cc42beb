import { useEffect } from 'react';
import { isEmpty } from '@/config/values/valueTests';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useProfileQuery } from '@/data/api/profile/useProfileQuery';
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
    if (isAuthenticated && !isEmpty(profile) && isEmpty(userData)) handleSetUser({ ...profile });
  }, [isAuthenticated, profile, userData, handleSetUser]);
}
