import { dateFormat, toUTC } from '@/calculations/dates/dateTime';
import { formatSecondsToDHMS } from '@/calculations/dates/durations';
import { DATE_FORMATS } from '@/config/constants/dates';

/** The expiries as the picker lists them. */
export const getUniqueRelativeDates = (dates: readonly string[]) =>
  dates.map((date) => ({
    date,
    formattedDate: dateFormat(date, DATE_FORMATS.FORMAT_37),
    timeToExpire: formatSecondsToDHMS(toUTC(date).diff(toUTC(), 'second'), true),
  }));
