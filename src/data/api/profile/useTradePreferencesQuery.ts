/*
 * Loads the trade preferences of the logged-in user and keeps asking until they have come. The
 * request stands apart from the query hook, so it can also be sent without one.
 */
import type { Numeric } from '@/calculations/numeric';
import { USER_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '../http/httpClient';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { withRecord } from '../requests/withRecord';

export interface TradePreferences {
  /** Whether new positions top up their margin by themselves. */
  default_auto_topup?: boolean;
  email_preferences?: Record<string, boolean>;
  notification_preferences?: Record<string, boolean>;
  /** The part of the fees that the user is spared: 0.25 is a quarter. */
  vip_discount_factor?: Numeric;
  vip_level?: number;
  /**
   * Fields not listed above come through as unknown, so a reader has to narrow their type before
   * using them.
   */
  [field: string]: unknown;
}

export const useTradePreferencesQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.TRADE_PREFERENCE],
    needsLogin: true,
    refetchInterval: untilThere,
    request: fetchTradePreferences,
  });

/**
 * The signal is optional: the query passes its own, so cancelling it aborts the request, while a
 * direct caller may leave it out.
 */
export const fetchTradePreferences = (
  http: HttpClient,
  { signal }: { signal?: AbortSignal } = {},
) => http.get<Reply<TradePreferences>>(USER_API.tradingPreferences, { signal }).then(withRecord);
