/*
 * Hands on the bell's state and, as a side effect, clears the stored time of the last look when
 * another user logs in.
 */
import { useEffect } from 'react';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useBellAlerts } from './useBellAlerts';

/** The alerts, all of them unseen for a user who is new on this device. */
export function useAlertsOfUser() {
  const { isAuthenticated } = useAuthToken();
  const userId = useCombinedProfileSelector().allProfileData.id;
  const { isNewBellAlerts, lastActiveUserId, markAlertsAsRead, ...store } = useBellAlerts();
  const { setLastActiveTime, setLastActiveUserId } = store;

  useEffect(() => {
    // Without an id yet, the text "undefined" would be stored as the user.
    if (!isAuthenticated || !userId) return;
    // The stored id is a string, so '4711' has to match 4711.
    if (lastActiveUserId && Number(lastActiveUserId) === Number(userId)) return;
    setLastActiveTime(null);
    setLastActiveUserId(String(userId));
  }, [isAuthenticated, userId, lastActiveUserId, setLastActiveTime, setLastActiveUserId]);

  return { isNewBellAlerts, markAlertsAsRead };
}
