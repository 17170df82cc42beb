import { endOf, startOf, toUTC } from '@/calculations/dates/dateTime';

/** Titles read "CPI:Consumer price index". */
export const getEventShortTitle = (title = '') => title.split(':')[0] ?? '';
export const getEventLongTitle = (title = '') => title.split(':')[1] ?? '';

/** Times come as ISO texts; an event belongs to the expiry of the same day. */
export const isSameDay = (one: string, other: string) => dayOf(one) === dayOf(other);
const dayOf = (time: string) => time.split('T')[0];

/** From the start of the first expiry's day to the end of the last one's; today without expiries. */
export const periodOf = (expiries: readonly string[]) => ({
  startDate: startOf(toUTC(expiries[0]), 'day').toISOString(),
  endDate: endOf(toUTC(expiries.at(-1)), 'day').toISOString(),
});
