import type { Order, Position } from '@/calculations/records';
import { ORDERS_API, POSITIONS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '@/data/api/http/httpClient';
import type { Reply } from '@/data/api/requests/reply';
import { untilThere } from '@/data/api/requests/untilThere';
import { useApiQuery } from '@/data/api/requests/useApiQuery';
import { withRows } from '@/data/api/requests/withRows';
import { positionBurst } from './positionsAndOrdersStore';

interface AccountQuery<Body> {
  enabled?: boolean;
  shouldPoll?: boolean;
  /** Takes every reply that is still wanted when it arrives. */
  handleResponse?: (reply: Body) => void;
}

const POLL_MS = 60_000;
/** Only the total is of interest, so one order is enough. */
const OPEN_ORDERS = { page_num: 1, page_size: 1, states: 'open' };

/** Reads how many orders are open, in `meta.total_count`. */
export const useOrdersQuery = (options?: AccountQuery<Reply<Order[]>>) =>
  useAccountQuery(CACHE_KEYS.ORDERS, options, (http, signal) =>
    http.get<Reply<Order[]>>(ORDERS_API.orders, { params: OPEN_ORDERS, signal }),
  );

export const usePositionsQuery = (options?: AccountQuery<Reply<Position[]>>) =>
  useAccountQuery(CACHE_KEYS.POSITIONS, options, async (http, signal) => {
    const reply = await http.get<Reply<Position[]>>(POSITIONS_API.margined, { signal });
    // What waits to be written is older than the reply.
    positionBurst.flush();
    return withRows(reply);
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
