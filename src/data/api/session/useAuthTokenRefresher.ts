import { useEffect, useState } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { useTokenRefreshQuery } from '../account/sessionQueries';
import { tellPageOfLogin } from './loginNews';
import { getMinutesUntilTokenExpiry } from './tokenExpiry';
import { handleLogout } from './useLogout';
import { useUserStore } from './userStore';
import { handleUserDataUpdate } from './useUserDetails';

/** How often the login's expiry is looked at, and how near it must be for a renewal. */
const USUAL_SESSION = { periodMs: 3_600_000, renewBelowMinutes: 1380 };
const SAFE_SESSION = { periodMs: 60_000, renewBelowMinutes: 5 };

/** Renews the login before it expires, and ends it when it has. Returns whether a renewal is due. */
export function useAuthTokenRefresher() {
  const expiry = useUserStore(({ user }) => user.expires_at);
  const isSafeSession = useUserStore(({ user }) => user.preferences?.safe_session === true);
  const [isRefreshWanted, setIsRefreshWanted] = useState(false);
  const { data, isError, refetch } = useTokenRefreshQuery(isRefreshWanted);
  const lastTry = useLatest({ isError, refetch });

  useEffect(() => {
    const { periodMs, renewBelowMinutes } = isSafeSession ? SAFE_SESSION : USUAL_SESSION;

    const check = () => {
      const minutesLeft = expiry ? getMinutesUntilTokenExpiry(expiry) : Number.POSITIVE_INFINITY;
      if (minutesLeft <= 0) {
        handleLogout();
        return false;
      }
      const isDue = minutesLeft < renewBelowMinutes;
      setIsRefreshWanted(isDue);
      return isDue;
    };
    const checkAgain = () => {
      // One lost request must not cost the login.
      if (check() && lastTry.current.isError) void lastTry.current.refetch();
    };

    check();
    const timer = setInterval(checkAgain, periodMs);
    return () => clearInterval(timer);
  }, [expiry, isSafeSession, lastTry]);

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
