import type { Order, Position } from '@/calculations/records';
import { ORDERS_API, POSITIONS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '@/data/api/http/httpClient';
import { createFeedJournal } from '@/data/api/requests/feedJournal';
import type { Reply } from '@/data/api/requests/reply';
import { untilThere } from '@/data/api/requests/untilThere';
import { useApiQuery } from '@/data/api/requests/useApiQuery';
import { rowWith, withRows } from '@/data/api/requests/withRows';
import type { PositionsMessage } from './accountMessages';
import { withMessages } from './mergePositions';
import { positionBurst } from './positionsAndOrdersStore';

interface AccountQuery<Body> {
  enabled?: boolean;
  shouldPoll?: boolean;
  /** Takes every reply that is still wanted when it arrives. */
  handleResponse?: (reply: Body) => void;
}

export const positionJournal = createFeedJournal<PositionsMessage>();
/** How many orders are open after each change that the feed tells of. */
export const openOrdersCountJournal = createFeedJournal<number>();

const POLL_MS = 60_000;
/** Only the total is of interest, so one order is enough. */
const OPEN_ORDERS = { page_num: 1, page_size: 1, states: 'open' };

/** Reads how many orders are open, in `meta.total_count`. */
export const useOrdersQuery = (options?: AccountQuery<Reply<Order[]>>) =>
  useAccountQuery(CACHE_KEYS.ORDERS, options, async (http, signal) => {
    const [reply, counts] = await openOrdersCountJournal.during(() =>
      http.get<Reply<Order[]>>(ORDERS_API.orders, { params: OPEN_ORDERS, signal }),
    );
    const latest = counts.at(-1) ?? reply.data?.meta?.total_count;
    if (latest === undefined) throw new Error('The reply does not tell how many orders are open');
    return { data: { ...reply.data, meta: { ...reply.data?.meta, total_count: latest } } };
  });

export const usePositionsQuery = (options?: AccountQuery<Reply<Position[]>>) =>
  useAccountQuery(CACHE_KEYS.POSITIONS, options, async (http, signal) => {
    const [reply, messages] = await positionJournal.during(() =>
      http
        .get<Reply<Position[]>>(POSITIONS_API.margined, { signal })
        .then(withRows(rowWith('product_id'))),
    );
    // What still waits to be written is in the journal, or older than the reply.
    positionBurst.flush();
    return { data: { ...reply.data, result: withMessages(reply.data.result, messages) } };
  });

function useAccountQuery<Body>(
  key: string,
  { enabled = false, shouldPoll = false, handleResponse }: AccountQuery<Body> = {},
  fetchReply: (http: HttpClient, signal: AbortSignal) => Promise<{ data: Body }>,
) {
  return useApiQuery({
    queryKey: [key],
    needsLogin: true,
    enabled,
    refetchInterval: shouldPoll ? POLL_MS : untilThere,
    async request(http, { signal }) {
      const reply = await fetchReply(http, signal);
      if (!signal.aborted) handleResponse?.(reply.data);
      return reply;
    },
  });
}
