import {
  convertDuration,
  formatDurationToTimer,
  formatSecondsToDHMS,
  formatSecondsToHMS,
  getDhmFormat,
  getDurationFromNow,
  getFormattedDuration,
} from './durations';

const MINUTE = 60_000;

it.each([
  [0, '0 min', '0d:0h:0m'],
  [2, '2 mins', '0d:0h:2m'],
  [60, '1 hr 0 min', '0d:1h:0m'],
  [150, '2 hrs 30 mins', '0d:2h:30m'],
  [3 * 1440, '3d 0 hr 0 min', '3d:0h:0m'],
  [1440 + 121, '1d 2 hrs 1 min', '1d:2h:1m'],
])('%s minutes are "%s" in words and "%s" in short', (minutes, words, short) => {
  const from = Date.parse('2024-03-05T12:00:00Z');
  expect(getFormattedDuration(from, from + minutes * MINUTE)).toBe(words);
  expect(getDhmFormat(from, from + minutes * MINUTE)).toBe(short);
});

it.each([
  [0, '0d: 0h: 0m', '0m', '00s'],
  [59, '0d: 0h: 0m', '0m', '59s'],
  [60, '0d: 0h: 1m', '1m', '01m:00s'],
  [3600, '0d: 1h: 0m', '1h: 0m', '01h:00m:00s'],
  [86700, '1d: 0h: 5m', '1d: 5m', '24h:05m:00s'],
  [90061, '1d: 1h: 1m', '1d: 1h: 1m', '25h:01m:01s'],
  [360000, '4d: 4h: 0m', '4d: 4h: 0m', '100h:00m:00s'],
])('%s seconds are "%s", compact "%s", and "%s" on the clock', (seconds, full, compact, clock) => {
  expect(formatSecondsToDHMS(seconds)).toBe(full);
  expect(formatSecondsToDHMS(seconds, true)).toBe(compact);
  expect(formatSecondsToHMS(seconds)).toBe(clock);
});

it.each([
  [-5, '00m : 00s'],
  [249_999, '04m : 09s'],
  [187 * MINUTE, '03h : 07m'],
  [53 * 60 * MINUTE, '02d : 05h'],
  [12 * 1440 * MINUTE, '12d : 00h'],
])('a timer with %s ms left shows "%s"', (milliseconds, expected) => {
  expect(formatDurationToTimer(convertDuration(milliseconds))).toBe(expected);
});

it.each([
  ['ahead', '2024-03-07T15:00:00Z', 2, 3],
  ['past', '2024-03-04T09:00:00Z', -1, -3],
  ['not known yet', '', 0, 0],
])('counts the days and hours to a date that is %s', (_name, date, days, hours) => {
  jest.useFakeTimers({ now: Date.parse('2024-03-05T12:00:00Z') });
  const left = getDurationFromNow(date);
  expect([left.days(), left.hours()]).toEqual([days, hours]);
  jest.useRealTimers();
});
