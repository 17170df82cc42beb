import { add, getDateTime } from '@/calculations/dates/dateTime';
import { TIME_CONSTANTS } from '@/calculations/dates/durations';
import type { NRIStatusLog } from '@/data/api/account/residencyLogs';

const DAYS_FOR_PROOF = 14;

/** Until when the user has to prove where he lives. */
export const deadlineOf = (log: NRIStatusLog | null | undefined) =>
  add(getDateTime(log?.created_at), DAYS_FOR_PROOF, 'day');

/** Days, hours and minutes with two digits at least; zeros once the time has run out. */
export function timeLeftTexts(milliseconds: number) {
  const { MILLISECONDS_IN_A_DAY, ONE_HOUR_IN_MILLISECONDS, ONE_MINUTE_IN_MILLISECONDS } =
    TIME_CONSTANTS;
  return {
    days: formatTimeDisplay(milliseconds / MILLISECONDS_IN_A_DAY),
    hours: formatTimeDisplay((milliseconds / ONE_HOUR_IN_MILLISECONDS) % 24),
    minutes: formatTimeDisplay((milliseconds / ONE_MINUTE_IN_MILLISECONDS) % 60),
  };
}

const formatTimeDisplay = (value: number) =>
  String(Math.trunc(Math.max(0, value))).padStart(2, '0');
