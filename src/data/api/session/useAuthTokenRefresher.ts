import { useEffect, useState } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { useTokenRefreshQuery } from '../account/sessionQueries';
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
  const [isRefreshWanted, setIsRefreshWanted] = useState(false);
  const { data, refetch } = useTokenRefreshQuery(isRefreshWanted);
  const latest = useLatest({ isRefreshWanted, refetch });

  useEffect(() => {
    const { periodMs, renewBelowMinutes } = isSafeSession ? SAFE_SESSION : USUAL_SESSION;

    const isDue = () => (expiry ? getMinutesUntilTokenExpiry(expiry) < renewBelowMinutes : false);
    const checkAgain = () => {
      // Not only after a failure: a clock that runs ahead makes each new token look old.
      if (isDue() && latest.current.isRefreshWanted) void latest.current.refetch();
      setIsRefreshWanted(isDue());
    };

    setIsRefreshWanted(isDue());
    const timer = setInterval(checkAgain, periodMs);
    return () => clearInterval(timer);
  }, [expiry, isSafeSession, latest]);

  const renewed = data?.result;
  useEffect(() => {
    if (!renewed?.token) return;
    const { id, expires_at } = useUserStore.getState().user;
    // An answer to the user before this one, or one that a newer login has overtaken, would bring a
    // dead login back.
    const isOvertaken = Number(renewed.expires_at) < Number(expires_at);
    if (String(renewed.id) !== String(id) || isOvertaken) return;
    handleUserDataUpdate(renewed);
    // The page renews its own logins, and may have switched to another account since the native one.
    const { userData } = useUserStore.getState();
    if (String(userData.id) === String(id)) tellPageOfLogin({ userData });
  }, [renewed]);

  return isRefreshWanted;
}
