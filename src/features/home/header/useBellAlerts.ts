/*
 * Brings together what `bellAlertsOf` needs: the fetched alerts, the registration date and the
 * stored time of the last look. Setting that time changes an input of the memo, so the flag is
 * worked out anew without another fetch.
 */
import { useMemo } from 'react';
import { toUTC } from '@/calculations/dates/dateTime';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useBellAlertsQuery } from '@/data/api/content/useBellAlertsQuery';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { useUserDetails } from '@/data/api/session/useUserDetails';
import { bellAlertsOf } from './bellAlertsOf';

/** The news of the exchange, and whether the user has seen them all. */
export function useBellAlerts() {
  // Undefined until the answer is there, which gives an empty list and nothing new.
  const alerts = useBellAlertsQuery().data?.result;
  const { registration_date: registrationDate } = useUserDetails().userData;
  const [lastActiveTime, setLastActiveTime] = useLocalStorage<string | null>(
    STORAGE_KEYS.BELL_ALERTS_LAST_ACTIVE_TIME,
    null,
  );
  const [lastActiveUserId, setLastActiveUserId] = useLocalStorage<string | null>(
    STORAGE_KEYS.BELL_ALERTS_LAST_ACTIVE_USER_ID,
    null,
  );
  const { allBellAlerts, isNewBellAlerts } = useMemo(
    () => bellAlertsOf(alerts, registrationDate, lastActiveTime),
    [alerts, registrationDate, lastActiveTime],
  );

  return {
    allBellAlerts,
    isNewBellAlerts,
    lastActiveTime,
    lastActiveUserId,
    // From now on an alert has to begin later than this moment to count as new.
    markAlertsAsRead: () => setLastActiveTime(toUTC().toISOString()),
    setLastActiveTime,
    setLastActiveUserId,
  };
}
