import { useRedraw } from '@/calculations/hooks/useRedraw';
import { TIME_MS } from '@/config/constants/dates';

/** The time left as "1d:2h:4m", every minute that has begun counted; none left once it has passed. */
export function dd_mm_hh(now?: string | number | null, expiry?: string | number | null): string {
  if (!now || !expiry) return '-';
  const leftMs = new Date(expiry).getTime() - new Date(now).getTime();
  const minutes = Math.ceil(Math.max(0, leftMs) / TIME_MS.MINUTE);
  return `${Math.floor(minutes / 1440)}d:${Math.floor(minutes / 60) % 24}h:${minutes % 60}m`;
}

export function useOptionTimeToExpiry(expiry: string): string {
  useRedraw(TIME_MS.MINUTE);
  return dd_mm_hh(Date.now(), expiry);
}
