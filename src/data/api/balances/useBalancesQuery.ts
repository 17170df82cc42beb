/*
 * Fetches the wallets and lays over the reply the feed updates that the journal hands back with
 * it. Without that step, a reply put together before an update could write an older balance over a
 * newer one.
 */
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { WALLET_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '../http/httpClient';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { rowWith, withRows } from '../requests/withRows';
import { type BalancesReply, balanceJournal, withBalanceUpdate } from './balanceUpdates';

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

async function fetchBalances(http: HttpClient, { signal }: { signal: AbortSignal }) {
  const [reply, updates] = await balanceJournal.during(() =>
    http.get<BalancesReply>(WALLET_API.balances, { signal }).then(withRows(rowWith('asset_id'))),
  );
  // A wallet listed twice would count twice.
  const result = uniqBy(reply.data.result ?? [], (row) => row.asset_id);
  // The updates are applied in the order given, so the last one wins for a field: '90' and then
  // '80' ends at '80'. The reply's own rows are made unique first, since an update changes
  // whichever rows have its id.
  return { data: updates.reduce(withBalanceUpdate, { ...reply.data, result }) };
}
