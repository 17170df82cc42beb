import { SECURITY_API, USER_API } from '@/config/environment/restPaths';
import type { SessionUser } from '@/config/names/sessionUser';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { SLOW_LINE_LIMIT_MS } from '../http/timeLimits';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';

/** Renews the token of the login, or of its main account. */
export const useTokenRefreshQuery = (shouldRefresh = false, useMainAccountToken = false) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.TOKEN_REFRESH],
    needsLogin: true,
    enabled: shouldRefresh,
    refetchInterval: untilThere,
    request: (http, { signal }) =>
      http.get<Reply<SessionUser>>(USER_API.refreshToken, {
        params: { useMainAccountToken },
        signal,
        // An answer that is given up may hold the only token that is good from now on.
        timeout: SLOW_LINE_LIMIT_MS,
      }),
  });

export const useAllActiveLoginsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.ALL_ACTIVE_LOGINS],
    request: (http, { signal }) => http.get<Reply>(SECURITY_API.allActiveLogins, { signal }),
  });
