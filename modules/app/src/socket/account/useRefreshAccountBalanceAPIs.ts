/*
 * Refetches the account's three queries together and tells a refresh the user asked for from one
 * that runs in the background. Replies for positions and orders are merged into the private
 * channels store, and the time of the last refresh is shared by all users of the hook.
 */
import { useBalancesQuery } from '@app/api/balances/useBalancesQuery';
import { useMemoizedFn } from '@app/calculations/hooks/useMemoizedFn';
import { useEffect, useState } from 'react';
import { useOrdersQuery, usePositionsQuery } from './accountQueries';
import { handleOrdersDataFromAPI } from './mergeOrders';
import { handlePositionsData } from './mergePositions';
import { usePrivateChannelsStore } from './positionsAndOrdersStore';

/** Milliseconds since the epoch; 0 before the first refresh of the process. */
let lastRefreshTime = 0;
const getLastRefreshTime = () => lastRefreshTime;

const { setState } = usePrivateChannelsStore;

/** Reads balances, positions and the number of open orders anew. */
export function useRefreshAccountBalanceAPIs() {
  const balances = useBalancesQuery();
  const positions = usePositionsQuery({
    handleResponse: (reply) => setState(handlePositionsData({ positionsData: reply })),
  });
  const orders = useOrdersQuery({
    handleResponse: (reply) => setState(handleOrdersDataFromAPI({ orderResponse: reply })),
  });

  const [isUserWaiting, setIsUserWaiting] = useState(false);
  const isFetching = [balances, positions, orders].some((query) => query.isFetching);
  // Runs when isFetching changes, so the flag survives from the call until the fetches end.
  // Clearing it then keeps a later background fetch from showing as the user's.
  useEffect(() => {
    if (!isFetching) setIsUserWaiting(false);
  }, [isFetching]);

  const refreshAPIs = useMemoizedFn(({ isInitiatedByUser = false } = {}) => {
    setIsUserWaiting(isInitiatedByUser);
    for (const { refetch } of [balances, positions, orders]) void refetch();
    // Marks when the refresh was started; the replies may still be on their way or fail.
    lastRefreshTime = Date.now();
  });

  return { refreshAPIs, isRefetching: isUserWaiting && isFetching, getLastRefreshTime };
}
