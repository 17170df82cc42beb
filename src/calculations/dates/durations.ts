import type { Duration } from 'dayjs/plugin/duration';
import { TIME_MS } from '@/config/constants/dates';
import { dayjs } from './dateLibrary';
import { type DateInput, getDiff, toUTC } from './dateTime';

export const TIME_CONSTANTS = {
  FIFTEEN_MINUTES_IN_SECONDS: 900,
  MILLISECONDS_IN_A_DAY: 86_400_000,
  ONE_HOUR_IN_MILLISECONDS: 3_600_000,
  ONE_HOUR_IN_SECONDS: 3_600,
  ONE_MINUTE_IN_MILLISECONDS: 60_000,
  ONE_MINUTE_IN_SECONDS: 60,
  ONE_SECOND_IN_MILLISECONDS: 1_000,
  SECONDS_IN_A_DAY: 86_400,
  THIRTY_MINUTES_IN_SECONDS: 1_800,
  /** From the server's microseconds to milliseconds. */
  TIMER_DIVIDER: 1_000,
} as const;

export interface DurationParts {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

export const getDuration = (milliseconds: number): Duration => dayjs.duration(milliseconds);

export const getDurationAsDays = (milliseconds: number) => milliseconds / TIME_MS.DAY;
export const getDurationAsHours = (milliseconds: number) => milliseconds / TIME_MS.HOUR;
export const getDurationAsMinutes = (milliseconds: number) => milliseconds / TIME_MS.MINUTE;
export const getDurationAsSeconds = (milliseconds: number) => milliseconds / TIME_MS.SECOND;

/** The time left until the date, negative once it has passed; none without a date ("" included). */
export const getDurationFromNow = (date?: DateInput): Duration =>
  getDuration(toUTC(date || undefined).diff(toUTC()));

/** Splits a length of time; one that has run out is all zeros. */
export function convertDuration(milliseconds: number): DurationParts {
  const seconds = Math.floor(Math.max(0, milliseconds) / TIME_MS.SECOND);
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor(seconds / 3_600) % 24,
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  };
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The two largest units: "02d : 05h", "03h : 07m" or "04m : 09s". */
export function formatDurationToTimer({ days, hours, minutes, seconds }: DurationParts): string {
  if (days !== 0) return `${twoDigits(days)}d : ${twoDigits(hours)}h`;
  if (hours !== 0) return `${twoDigits(hours)}h : ${twoDigits(minutes)}m`;
  return `${twoDigits(minutes)}m : ${twoDigits(seconds)}s`;
}

/** "1d: 0h: 5m"; the compact form leaves out days and hours that are 0: "1d: 5m". */
export function formatSecondsToDHMS(totalSeconds: number, isCompact = false): string {
  const { days, hours, minutes } = convertDuration(totalSeconds * TIME_MS.SECOND);
  const dayPart = isCompact && days === 0 ? '' : `${days}d: `;
  const hourPart = isCompact && hours === 0 ? '' : `${hours}h: `;
  return `${dayPart}${hourPart}${minutes}m`;
}

/** "01h:02m:05s", without leading parts that are 0: "02m:05s". Hours may pass 24. */
export function formatSecondsToHMS(totalSeconds: number): string {
  const hours = Math.floor(totalSeconds / 3_600);
  const minutes = Math.floor(totalSeconds / 60) % 60;
  const hourPart = hours > 0 ? `${twoDigits(hours)}h:` : '';
  const minutePart = hours > 0 || minutes > 0 ? `${twoDigits(minutes)}m:` : '';
  return `${hourPart}${minutePart}${twoDigits(totalSeconds % 60)}s`;
}

/** Whole days, hours and minutes between two dates; a date that is missing means now. */
export function splitSpan(from?: DateInput, to?: DateInput) {
  const span = getDiff(to, from, 'milliseconds');
  const days = Math.trunc(getDurationAsDays(span));
  const hours = Math.trunc(getDurationAsHours(span)) - 24 * days;
  const minutes = Math.trunc(getDurationAsMinutes(span)) - 60 * (24 * days + hours);
  return { days, hours, minutes };
}

/** "1d:2h:3m" */
export function getDhmFormat(from?: DateInput, to?: DateInput): string {
  const { days, hours, minutes } = splitSpan(from, to);
  return `${days}d:${hours}h:${minutes}m`;
}

/** "1d 2 hrs 1 min", "1 hr 0 min" or "2 mins" */
export function getFormattedDuration(from?: DateInput, to?: DateInput): string {
  const { days, hours, minutes } = splitSpan(from, to);
  const hourText = `${hours} ${hours > 1 ? 'hrs' : 'hr'}`;
  const minuteText = `${minutes} ${minutes > 1 ? 'mins' : 'min'}`;
  if (days !== 0) return `${days}d ${hourText} ${minuteText}`;
  return hours === 0 ? minuteText : `${hourText} ${minuteText}`;
}

/** How long a lock lasts, in whole hours or minutes, rounded up. */
export function getBlockedTime(seconds: number): { unit: 'hour' | 'minute'; value: number } {
  const duration = seconds * TIME_MS.SECOND;
  return duration >= TIME_MS.HOUR
    ? { unit: 'hour', value: Math.ceil(duration / TIME_MS.HOUR) }
    : { unit: 'minute', value: Math.ceil(duration / TIME_MS.MINUTE) };
}
