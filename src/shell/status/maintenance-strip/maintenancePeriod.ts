import { once } from 'es-toolkit/function/once';
import { compareDates, dateFormat, getTimeZone } from '@/calculations/dates/dateTime';
import { DATE_FORMATS } from '@/config/constants/dates';

type Time = number | null;

const deviceZone = once(() => getTimeZone());

/** Such as "From 05 Mar 2:00 AM - 4:00 AM (Asia/Kolkata)"; an end on another day comes with its date. */
export function maintenancePeriod(start: Time, finish: Time): string {
  const isOneDay = start && finish && compareDates(start, finish);
  const end = isOneDay
    ? `- ${textOf(finish, DATE_FORMATS.FORMAT_27)}`
    : `to ${textOf(finish, DATE_FORMATS.FORMAT_36)}`;
  return `From ${textOf(start, DATE_FORMATS.FORMAT_36)} ${end} (${deviceZone()})`;
}

const textOf = (time: Time, format: string) => (time ? dateFormat(time, format) : '');
