import type { ConfigType, Dayjs, ManipulateType, OpUnitType, QUnitType } from 'dayjs';
import { DATE_FORMATS, TIME_MS } from '@/config/constants/dates';
import { isNaNum } from '@/config/values/valueTests';
import type { Numeric } from '../numeric';
import { dayjs } from './dateLibrary';

/** A point in time: a library date, a native date, milliseconds since the epoch or an ISO text. */
export type DateInput = ConfigType;

/** What is missing means now; the library itself would call null invalid. */
const read = (date: DateInput): Dayjs => dayjs(date ?? undefined);

export const timeNow = (): Dayjs => dayjs();

/** Without a date (0 and "" included) it is now, and the zone does not count. */
export function getDateTime(date?: DateInput | false, zone?: string): Dayjs {
  if (!date) return dayjs();
  const time = dayjs(date);
  return zone ? time.utcOffset(utcOffsetOf(zone, time)) : time;
}

/** In minutes. The library itself reads it from a text that the phones' engine takes for no date. */
function utcOffsetOf(zone: string, time: Dayjs): number {
  const fields = { day: 'numeric', hour: 'numeric', minute: 'numeric', month: 'numeric' } as const;
  const clock = new Intl.DateTimeFormat('en-US', {
    ...fields,
    hourCycle: 'h23',
    timeZone: zone,
    year: 'numeric',
  });
  const shown = Object.fromEntries(
    clock.formatToParts(time.toDate()).map(({ type, value }) => [type, Number(value)]),
  ) as Record<'day' | 'hour' | 'minute' | 'month' | 'year', number>;
  const local = Date.UTC(shown.year, shown.month - 1, shown.day, shown.hour, shown.minute);
  return local / TIME_MS.MINUTE - Math.floor(time.valueOf() / TIME_MS.MINUTE);
}

/** Reads a text by a pattern; without a pattern like `getDateTime`. */
export const parseFormat = (
  date?: DateInput,
  pattern?: string,
  ...more: [locale?: string, strict?: boolean]
): Dayjs => (pattern === undefined ? getDateTime(date) : dayjs(date, pattern, ...more));

export const cloneDate = (date: DateInput): Dayjs => read(date).clone();
export const getNativeDate = (date: DateInput): Date => read(date).toDate();

export const fromUnixTimestamp = (seconds: number): Dayjs => dayjs.unix(seconds);
export const getUnixTimestamp = (date?: DateInput): number => read(date).unix();
export const getTimestampInMS = (date?: DateInput): number => read(date).valueOf();

/** Server times are in microseconds. 0 for what is no number. */
export const convertMicroToMilliSeconds = (microseconds: Numeric | null | undefined): number =>
  isNaNum(microseconds) ? 0 : Number(microseconds) / 1000;

export const roundToMinute = (date?: DateInput): Dayjs =>
  dayjs(Math.floor(getTimestampInMS(date) / TIME_MS.MINUTE) * TIME_MS.MINUTE);

const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

/** "5 Mar 24" as "2024-03-05T12:00:00Z", noon UTC of that day. */
export function convertDateString(text: string): string {
  const [day = '', month = '', year = ''] = text.split(' ');
  const monthNumber = String(MONTHS.indexOf(month) + 1).padStart(2, '0');
  return `20${year}-${monthNumber}-${day.padStart(2, '0')}T12:00:00Z`;
}

/** "050324" (day, month, year) as "03/05/24". */
export function getParsableFormat(text: string): string {
  const [first, second, ...rest] = text.match(/../g) ?? [];
  return [second, first, ...rest].filter((pair) => pair !== undefined).join('/');
}

/** The same instant in UTC mode. A text without a zone is UTC time. */
export const toUTC = (date?: DateInput, pattern?: string): Dayjs =>
  dayjs.utc(date ?? undefined, typeof date === 'string' ? pattern : undefined);

/** The same instant in local mode, or the same wall clock time when asked to keep it. */
export const toLocal = (date?: DateInput, keepLocalTime = false): Dayjs =>
  keepLocalTime ? dayjs(read(date).format('YYYY-MM-DDTHH:mm:ss.SSS')) : read(date).local();

export const toUTCLocal = (date?: DateInput, pattern?: string): Dayjs =>
  toUTC(toLocal(date), pattern);

/** The device's zone, such as "Asia/Kolkata". */
export const getTimeZone = (useIntl = false): string =>
  useIntl ? Intl.DateTimeFormat().resolvedOptions().timeZone : dayjs.tz.guess();

/** Minutes that local time is ahead of UTC. */
export const getUTCOffset = (): number => dayjs().utcOffset();

export const add = (date: Dayjs, amount: number, unit: ManipulateType = 'day'): Dayjs =>
  date.add(amount, unit);
export const subtract = (date: Dayjs, amount: number, unit: ManipulateType = 'day'): Dayjs =>
  date.subtract(amount, unit);
export const startOf = (date?: DateInput, unit: OpUnitType = 'day'): Dayjs =>
  read(date).startOf(unit);
export const endOf = (date?: DateInput, unit: OpUnitType = 'day'): Dayjs => read(date).endOf(unit);

/** `a` minus `b`, in whole units toward zero unless asked for fractions. */
export const getDiff = (
  a?: DateInput,
  b?: DateInput,
  unit: QUnitType | OpUnitType = 'day',
  fractional = false,
): number => read(a).diff(read(b), unit, fractional);

export const isDateAfter = (
  a: DateInput,
  b: DateInput,
  unit: OpUnitType = 'milliseconds',
): boolean => read(a).isAfter(read(b), unit);

export const isDateSame = (
  a: DateInput,
  b: DateInput,
  unit: OpUnitType = 'milliseconds',
): boolean => read(a).isSame(read(b), unit);

/** Whether both fall on the same day on the user's calendar. */
export const compareDates = (a: DateInput, b: DateInput): boolean =>
  isDateSame(toLocal(a), toLocal(b), 'day');

export const max = (...dates: DateInput[]): Dayjs | null => dayjs.max(dates.map(read));
export const min = (...dates: DateInput[]): Dayjs | null => dayjs.min(dates.map(read));

/** Reads one field of a date; with a value, returns the date with that field set. */
function fieldAccess(field: 'hour' | 'minute' | 'second') {
  function access(date?: DateInput): number;
  function access(date: DateInput, value: number): Dayjs;
  function access(date?: DateInput, value?: number): number | Dayjs {
    return value === undefined ? read(date).get(field) : read(date).set(field, value);
  }
  return access;
}

export const getHour = fieldAccess('hour');
export const getMinute = fieldAccess('minute');
export const getSeconds = fieldAccess('second');

/** Whole seconds left until the target, negative once it has passed; undefined without a target. */
export const unixTimeDiffInSeconds = (target?: DateInput, from?: DateInput): number | undefined =>
  target ? toUTC(target).diff(toUTC(from), 'second') : undefined;

/** The date, or now when it is missing (0 and "" included), written with a pattern. */
export const dateFormat = (date?: DateInput, pattern: string = DATE_FORMATS.FORMAT_35): string =>
  getDateTime(date).format(pattern);

/** Local time of day, such as "09:05:03". */
export function getTimeHMS<Missing extends null | undefined | ''>(date: Date | Missing) {
  if (!date) return date as Missing;
  return [date.getHours(), date.getMinutes(), date.getSeconds()]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

/** Such as "Today at 2:07 PM"; `formats` replaces single patterns. */
export const getCalendarTime = (
  date?: DateInput,
  reference?: DateInput,
  formats: object = {},
): string => read(date).calendar(reference, formats);

/** Such as "in 5 minutes", without suffix "5 minutes". */
export const getFromNow = (date?: DateInput, withoutSuffix = false): string =>
  read(date).fromNow(withoutSuffix);
