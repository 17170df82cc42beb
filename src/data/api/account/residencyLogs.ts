import { USER_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { onlyResult, type Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';

/** One state of the check whether a user lives in India. */
export interface NRIStatusLog {
  created_at?: string;
  status?: string;
  meta_data?: { triggered_type?: string; [field: string]: unknown } | null;
  [field: string]: unknown;
}

/** The newest log, null without any. */
export const useUserNRIStatusLogs = ({ enabled }: { enabled: boolean }) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.USER_NRI_STATUS_LOGS],
    enabled,
    refetchInterval: untilThere,
    request: (http, { signal }) =>
      http
        .get<Reply<NRIStatusLog[]>>(USER_API.nriStatusLogs, { signal })
        .then(onlyResult)
        // A query may not hold undefined.
        .then(({ data }) => ({ data: data ?? null })),
    select: newestLogOf,
  });

/** The cached list keeps the order of the server. */
export function newestLogOf(logs: readonly NRIStatusLog[] | null): NRIStatusLog | null {
  if (!Array.isArray(logs)) return null;
  return [...logs].sort((a, b) => timeOf(b) - timeOf(a) || 0)[0] ?? null;
}

const timeOf = ({ created_at: date }: NRIStatusLog) => new Date(date ?? '').getTime();
