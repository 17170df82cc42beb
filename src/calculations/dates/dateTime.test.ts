import { DATE_FORMATS } from '@/config/constants/dates';
import {
  compareDates,
  convertDateString,
  convertMicroToMilliSeconds,
  dateFormat,
  getCalendarTime,
  getDateTime,
  getDiff,
  getFromNow,
  getHour,
  getParsableFormat,
  getTimeHMS,
  max,
  parseFormat,
  roundToMinute,
  startOf,
  toLocal,
  toUTC,
  toUTCLocal,
  unixTimeDiffInSeconds,
} from './dateTime';

const NOON = '2024-03-05T12:00:00Z';

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse(NOON) });
});
afterEach(() => {
  jest.useRealTimers();
});

it.each([
  ['a duration as a time of day', 11_109_000, DATE_FORMATS.FORMAT_20, '03h:05m:09s'],
  ['a literal comma', '2024-02-01T14:05', DATE_FORMATS.FORMAT_13, '01/02/24, 2:05 pm'],
  ['an ordinal', '2024-02-22T14:05', DATE_FORMATS.FORMAT_3, '22nd Feb 2024'],
  ['the 11th', '2024-02-11T14:05', DATE_FORMATS.FORMAT_5, '11th, Feb 2024'],
  ['an ISO week', '2024-12-30', DATE_FORMATS.FORMAT_6, '01-2024'],
  ['a localized time', '2024-02-01T14:05', DATE_FORMATS.FORMAT_36, '01 Feb 2:05 PM'],
  ['a literal T', '2024-02-01T14:05', DATE_FORMATS.FORMAT_31, '2024-02-01T14:05:00'],
])('writes %s', (_name, date, pattern, expected) => {
  expect(dateFormat(toUTC(date), pattern)).toBe(expected);
});

it('takes the current time for a missing date', () => {
  const now = dateFormat(new Date(NOON), 'MMM DD YYYY h:mm:ss a');
  for (const missing of [undefined, null, '', 0]) expect(dateFormat(missing)).toBe(now);
  expect(getDateTime(undefined, 'Asia/Kolkata').valueOf()).toBe(Date.parse(NOON));
  expect(getDiff(null, '2024-03-05T11:00:00Z', 'minute')).toBe(60);
});

it('shows an instant in another zone, in UTC and back in local time', () => {
  expect(getDateTime(NOON, 'Asia/Kolkata').format('HH:mm')).toBe('17:30');
  expect(getDateTime('2024-07-01T03:59:59Z', 'America/New_York').format('D HH:mm:ss Z')).toBe(
    '30 23:59:59 -04:00',
  );
  expect(toUTC('2024-03-05 12:00').valueOf()).toBe(Date.parse(NOON));
  expect(toUTC('05-03-24 12', 'DD-MM-YY HH').valueOf()).toBe(Date.parse(NOON));
  expect(toUTCLocal(getDateTime(NOON), 'DD-MM').format('HH:mm')).toBe('12:00');
  expect(toLocal(toUTC(NOON)).hour()).toBe(new Date(NOON).getHours());
});

it.each([
  ['later first', '2024-03-07T00:00:00Z', '2024-03-05T12:00:00Z', false, 1],
  ['earlier first', '2024-03-05T12:00:00Z', '2024-03-07T00:00:00Z', false, -1],
  ['with fraction', '2024-03-05T12:00:00Z', '2024-03-07T00:00:00Z', true, -1.5],
])('counts the days between two dates, %s', (_name, a, b, fractional, expected) => {
  expect(getDiff(a, b, 'day', fractional)).toBe(expected);
});

it.each([
  ['ahead', Date.parse(NOON) + 90_900, 90],
  ['past', Date.parse(NOON) - 90_900, -90],
  ['missing', '', undefined],
])('counts whole seconds to a target that is %s', (_name, target, expected) => {
  expect(unixTimeDiffInSeconds(target)).toBe(expected);
});

it('compares days on the calendar of the user, whatever mode the dates are in', () => {
  const early = new Date(2024, 2, 5, 0, 1);
  const late = new Date(2024, 2, 5, 23, 59);
  const next = new Date(2024, 2, 6, 0, 1);
  expect(compareDates(toUTC(early), toUTC(late))).toBe(true);
  expect(compareDates(late, next)).toBe(false);
});

it('cuts seconds off', () => {
  const date = new Date(2024, 2, 5, 12, 34, 56, 789);
  expect(roundToMinute(date).toDate()).toEqual(new Date(2024, 2, 5, 12, 34));
});

it('reads and writes the odd text forms of the exchange', () => {
  expect(convertMicroToMilliSeconds('1700000000000000')).toBe(1_700_000_000_000);
  expect([0, undefined, 'x'].map((value) => convertMicroToMilliSeconds(value))).toEqual([0, 0, 0]);
  expect(convertDateString('5 Mar 24')).toBe('2024-03-05T12:00:00Z');
  expect(convertDateString('15 Mär 24')).toBe('2024-00-15T12:00:00Z');
  expect(getParsableFormat('0503247')).toBe('03/05/24');
  expect(getTimeHMS(new Date(2024, 2, 5, 9, 5, 3))).toBe('09:05:03');
  expect(getTimeHMS(undefined)).toBeUndefined();
});

it('reaches the other facilities of the date library', () => {
  expect(parseFormat('05/03/2024', 'DD/MM/YYYY').month()).toBe(2);
  expect(max('2024-01-01', '2024-05-01', '2024-03-01')?.month()).toBe(4);
  expect(getHour(getHour(NOON, 7))).toBe(7);
  expect(startOf(toUTC(NOON)).toISOString()).toBe('2024-03-05T00:00:00.000Z');
  expect(getFromNow('2024-03-05T12:05:00Z')).toBe('in 5 minutes');
  expect(getCalendarTime(toUTC('2024-03-04T10:00:00Z'), toUTC(NOON))).toBe('Yesterday at 10:00 AM');
});
