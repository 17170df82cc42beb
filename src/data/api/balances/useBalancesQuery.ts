import type { Numeric } from '@/calculations/numeric';
import type { WalletBalance } from '@/calculations/records';
import { WALLET_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '../http/httpClient';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { withRows } from '../requests/withRows';

export interface BalancesReply extends Reply<WalletBalance[]> {
  /** In USD. */
  meta?: { net_equity?: Numeric; robo_trading_equity?: Numeric; [field: string]: unknown };
}

interface BalancesOptions {
  enabled?: boolean;
  shouldPoll?: boolean;
}

const POLL_MS = 60_000;

/** Without options it only watches what is cached; its `refetch` fetches all the same. */
export const useBalancesQuery = ({ enabled = false, shouldPoll = false }: BalancesOptions = {}) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.BALANCES],
    needsLogin: true,
    enabled,
    refetchInterval: shouldPoll ? POLL_MS : untilThere,
    request: fetchBalances,
  });

export const fetchBalances = (http: HttpClient, { signal }: { signal: AbortSignal }) =>
  http.get<BalancesReply>(WALLET_API.balances, { signal }).then(withRows);
