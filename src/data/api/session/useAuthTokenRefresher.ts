import { useEffect, useRef, useState } from 'react';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { useTokenRefreshQuery } from '../account/sessionQueries';
import { useIsAppFocused } from '../device/deviceDetailsStore';
import { tellPageOfLogin } from './loginNews';
import { getMinutesUntilTokenExpiry } from './tokenExpiry';
import { useUserStore } from './userStore';
import { handleUserDataUpdate } from './useUserDetails';

/** How often the login's expiry is looked at, and how near it must be for a renewal. */
const USUAL_SESSION = { periodMs: 3_600_000, renewBelowMinutes: 1380 };
const SAFE_SESSION = { periodMs: 60_000, renewBelowMinutes: 5 };

/**
 * Renews the login before it expires, and returns whether that is due. The phone's clock may be wrong, so it
 * decides nothing else: a login ends when the exchange refuses it.
 */
export function useAuthTokenRefresher() {
  const expiry = useUserStore(({ user }) => user.expires_at);
  const isSafeSession = useUserStore(({ user }) => user.preferences?.safe_session === true);
  const { periodMs, renewBelowMinutes } = isSafeSession ? SAFE_SESSION : USUAL_SESSION;
  const isAppFocused = useIsAppFocused();
  const [isRefreshWanted, setIsRefreshWanted] = useState(false);
  const { data, dataUpdatedAt, refetch } = useTokenRefreshQuery(isRefreshWanted);
  const repeatedAt = useRef(0);

  const check = useMemoizedFn(() => {
    const isDue = expiry ? getMinutesUntilTokenExpiry(expiry) < renewBelowMinutes : false;
    // A clock that runs ahead makes each new token look old. One that was set anew since says nothing.
    // Nor does a renewal whose token the page has replaced by an older one since. That counts once in a
    // period: a page may do so whenever it hears of a renewal.
    const isOlderInUse = Number(expiry) < Number(data?.result?.expires_at);
    const renewedAt = isOlderInUse ? repeatedAt.current : dataUpdatedAt;
    if (isDue && Math.abs(Date.now() - renewedAt) >= periodMs) {
      if (isOlderInUse) repeatedAt.current = Date.now();
      // One under way goes on: its answer may hold the only good token.
      void refetch({ cancelRefetch: false });
    }
    setIsRefreshWanted(isDue);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new expiry is looked at at once
  useEffect(() => {
    check();
    const timer = setInterval(check, periodMs);
    return () => clearInterval(timer);
  }, [check, expiry, periodMs]);
  useEffect(() => {
    // Timers rest while the app is out of sight.
    if (isAppFocused) check();
  }, [check, isAppFocused]);

  const renewed = data?.result;
  useEffect(() => {
    if (!renewed?.token) return;
    const { user } = useUserStore.getState();
    const { id, expires_at } = user;
    // An answer to the user before this one, or one that a newer login has overtaken, would bring a
    // dead login back.
    const isOvertaken = Number(renewed.expires_at) < Number(expires_at);
    if (String(renewed.id ?? id) !== String(id) || isOvertaken) return;
    // It may hold the token alone.
    const login = { ...user, ...renewed, id };
    handleUserDataUpdate(login);
    // The page may not renew its own, and would be logged out a day after the last it has heard.
    tellPageOfLogin({ userData: login });
  }, [renewed]);

  return isRefreshWanted;
}
