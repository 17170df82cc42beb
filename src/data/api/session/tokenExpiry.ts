import { fromUnixTimestamp, getDiff, timeNow } from '@/calculations/dates/dateTime';

/** Whole minutes until a time in Unix seconds, toward zero; below zero once it has passed. */
export const getMinutesUntilTokenExpiry = (expiry: number | string): number =>
  getDiff(fromUnixTimestamp(Number(expiry)), timeNow(), 'minutes');
