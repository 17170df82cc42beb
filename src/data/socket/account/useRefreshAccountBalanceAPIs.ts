/*
 * Fetches balances, positions and the open orders count again with one call, and tells whether a
 * user is waiting for the result. Replies for positions and orders go through the two store
 * functions, which merge them into the private channels store. Balances have no such handler here
 * and are read from their own query. The time of the last refresh lives in the module, so every
 * component that uses the hook sees the same value.
 */
import { useEffect, useState } from 'react';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import type { Order, Position } from '@/calculations/records';
import { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
import { tellFailuresAgain } from '@/data/api/cache/requestFailures';
import type { Reply } from '@/data/api/requests/reply';
import { useOrdersQuery, usePositionsQuery } from './accountQueries';
import { handleOrdersDataFromAPI } from './mergeOrders';
import { handlePositionsData } from './mergePositions';
import { usePrivateChannelsStore } from './positionsAndOrdersStore';

/** Milliseconds since the epoch; 0 before the first refresh of the process. */
let lastRefreshTime = 0;
const getLastRefreshTime = () => lastRefreshTime;

const { setState } = usePrivateChannelsStore;

export const storePositions = (reply: Reply<Position[]>) =>
  setState(handlePositionsData({ positionsData: reply }));

export const storeOrdersCount = (reply: Reply<Order[]>) =>
  setState(handleOrdersDataFromAPI({ orderResponse: reply }));

/** Reads balances, positions and the number of open orders anew. */
export function useRefreshAccountBalanceAPIs() {
  const balances = useBalancesQuery();
  const positions = usePositionsQuery({ handleResponse: storePositions });
  const orders = useOrdersQuery({ handleResponse: storeOrdersCount });

  const [isUserWaiting, setIsUserWaiting] = useState(false);
  const isFetching = [balances, positions, orders].some((query) => query.isFetching);
  // Once the last of the three queries settles, the wait is over. Without this, a later fetch that
  // did not come from refreshAPIs would still count as one the user waits for.
  useEffect(() => {
    if (!isFetching) setIsUserWaiting(false);
  }, [isFetching]);

  const refreshAPIs = useMemoizedFn(({ isInitiatedByUser = false } = {}) => {
    setIsUserWaiting(isInitiatedByUser);
    if (isInitiatedByUser) tellFailuresAgain();
    for (const { refetch } of [balances, positions, orders]) void refetch();
    // Marks when the requests leave, not when the replies arrive.
    lastRefreshTime = Date.now();
  });

  return { refreshAPIs, isRefetching: isUserWaiting && isFetching, getLastRefreshTime };
}
