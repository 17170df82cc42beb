export const HOUR_MS = 3_600_000;
export const DAY_MS = 24 * HOUR_MS;

/** Contracts end at noon, universal time. */
export function nextExpiry(now: number): number {
  const noon = Math.floor(now / DAY_MS) * DAY_MS + 12 * HOUR_MS;
  return noon > now ? noon : noon + DAY_MS;
}

/** The day of an expiry as symbols carry it: 300126 for 30 January 2026. */
export function expiryCode(expiry: number): string {
  const [year = '', month, day] = new Date(expiry).toISOString().slice(0, 10).split('-');
  return `${day}${month}${year.slice(2)}`;
}

/** A point in time as it travels: whole seconds, universal time. */
export function isoTime(time: number): string {
  return `${new Date(time).toISOString().slice(0, 19)}Z`;
}

export const microseconds = (time: number) => Math.round(time * 1000);

export const seconds = (time: number) => Math.floor(time / 1000);
