import { SECURITY_API, USER_API } from '@/config/environment/restPaths';
import type { SessionUser } from '@/config/names/sessionUser';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { useApiQuery } from '../requests/useApiQuery';

/** Renews the token of the login, or of its main account. */
export const useTokenRefreshQuery = (shouldRefresh = false, useMainAccountToken = false) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.TOKEN_REFRESH],
    needsLogin: true,
    enabled: shouldRefresh,
    request: (http, { signal }) =>
      http.get<Reply<SessionUser>>(USER_API.refreshToken, {
        params: { useMainAccountToken },
        signal,
      }),
  });

export const useAllActiveLoginsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.ALL_ACTIVE_LOGINS],
    request: (http, { signal }) => http.get<Reply>(SECURITY_API.allActiveLogins, { signal }),
  });
