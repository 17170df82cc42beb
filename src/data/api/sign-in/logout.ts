import { useQueryClient } from '@tanstack/react-query';
import { SECURITY_API, USER_API } from '@/config/environment/restPaths';
import { CACHE_KEYS, LOGOUT_CACHE_CLEAR } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { log } from '@/config/reporting/log';
import { getDeviceInfo } from '../device/deviceInfo';
import type { Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';

/**
 * Ends the login at the server and empties the cache of the user's data; the session on this
 * device is the caller's to drop, in `onLoggedOut`.
 */
export function useLogoutMutation(onLoggedOut?: () => void) {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.LOGOUT],
    request: (http) => http.post<Reply>(USER_API.logout, getDeviceInfo()),
    onSuccess: () => {
      for (const key of LOGOUT_CACHE_CLEAR) queryClient.removeQueries({ queryKey: [key] });
      try {
        onLoggedOut?.();
      } catch (failure) {
        log.debug('After the logout:', failure);
      }
    },
    // Finds something only after a failure: what is on screen then loads anew.
    onSettled: () => {
      for (const key of LOGOUT_CACHE_CLEAR) void queryClient.resetQueries({ queryKey: [key] });
    },
  });
}

/** Ends the user's logins at the server. The session on this device stays as it is. */
export function useLogoutFromAllSessionsMutation() {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.LOGOUT_ALL_SESSIONS],
    request: (http) => http.post<Reply>(SECURITY_API.logoutAllDevices, getDeviceInfo()),
    // Also without an answer: the logins may have ended.
    onSettled: () =>
      queryClient.invalidateQueries({
        queryKey: [CACHE_KEYS.ALL_ACTIVE_LOGINS],
        exact: true,
        refetchType: 'all',
      }),
  });
}
