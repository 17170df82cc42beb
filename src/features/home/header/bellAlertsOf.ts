import { getTimestampInMS } from '@/calculations/dates/dateTime';
import type { BellAlert } from '@/data/api/content/useBellAlertsQuery';

/**
 * The alerts that have not ended and began after the user came, newest first; and whether any of
 * them began after `seenUntil`.
 */
export function bellAlertsOf(
  alerts: readonly BellAlert[] | null | undefined,
  registrationDate: string | null | undefined,
  seenUntil: string | null | undefined,
) {
  if (!alerts?.length || !registrationDate) return { allBellAlerts: [], isNewBellAlerts: false };

  const now = Date.now();
  const registeredAt = getTimestampInMS(registrationDate);
  const allBellAlerts = alerts
    .filter(
      ({ start_date, end_date }) =>
        now < getTimestampInMS(end_date) && getTimestampInMS(start_date) > registeredAt,
    )
    .sort((a, b) => getTimestampInMS(b.start_date) - getTimestampInMS(a.start_date));
  const isNewBellAlerts = allBellAlerts.some(
    ({ start_date }) => !seenUntil || getTimestampInMS(start_date) > getTimestampInMS(seenUntil),
  );
  return { allBellAlerts, isNewBellAlerts };
}
