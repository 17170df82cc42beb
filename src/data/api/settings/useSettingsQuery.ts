import type { Numeric } from '@/calculations/numeric';
import { STATIC_PAGES_URL } from '@/config/environment/addresses';
import { GENERAL_API, GITHUB_FALLBACK_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '../http/httpClient';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { withRecord } from '../requests/withRecord';

/** Times are microseconds since the epoch. */
export interface ExchangeSettings {
  /** "live", "maintenance" or "degraded_mode". */
  app_status?: string;
  last_updated_time?: number;
  maintenance_announcement_time?: number;
  maintenance_start_time?: number;
  maintenance_finish_time?: number;
  /** INR for one USD. */
  fiat_to_usd?: { asset_to_fiat_value?: Numeric };
  /** By spot index symbol, whether its contracts may be traded under portfolio margin. */
  portfolio_margin_params?: { enabled_portfolios?: Record<string, boolean> };
}

interface SettingsOptions {
  enabled?: boolean;
  /** Reads them again each time so many milliseconds have passed. */
  pollMs?: number;
}

export const useSettingsQuery = ({ enabled = true, pollMs }: SettingsOptions = {}) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.SETTINGS],
    enabled,
    refetchInterval: pollMs ?? untilThere,
    request: fetchSettings,
  });

/** A static copy answers when the exchange does not: the settings tell of its maintenance. */
async function fetchSettings(http: HttpClient, { signal }: { signal: AbortSignal }) {
  const getSettings = (address: string) =>
    http.get<Reply<ExchangeSettings>>(address, { signal }).then(withRecord);
  try {
    return await getSettings(GENERAL_API.settings);
  } catch {
    return getSettings(`${STATIC_PAGES_URL}/${GITHUB_FALLBACK_API.settings}`);
  }
}
