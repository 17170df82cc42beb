import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useOrdersQuery, usePositionsQuery } from '@/data/socket/account/accountQueries';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import {
  storeOrdersCount,
  storePositions,
} from '@/data/socket/account/useRefreshAccountBalanceAPIs';
import { useIsDegradedMode } from '@/shell/status/degraded-mode/useIsDegradedMode';
import { useRefetchAccountBalanceAPIsOnDegradedMode } from './useRefetchAccountBalanceAPIsOnDegradedMode';

const FRESH_MS = 10_000;

/** Keeps the account up to date while the home screen is in front. */
export function AccountEquityCardQueries() {
  const { isAuthenticated } = useAuthToken();
  const isDegraded = useIsDegradedMode();
  const isFocused = useIsFocused();
  const hasOrders = usePrivateChannelsStore((state) => state.openOrders.length > 0);
  const hasPositions = usePrivateChannelsStore((state) => state.positions.length > 0);
  // At the first visit the start of the client loads everything.
  const isFirstVisit = useRef(true);

  const enabled = isFocused && isAuthenticated && !isFirstVisit.current;
  const shouldPoll = isDegraded && (hasPositions || hasOrders);
  useOrdersQuery({
    enabled,
    shouldPoll: isDegraded && hasOrders,
    handleResponse: storeOrdersCount,
  });
  usePositionsQuery({ enabled, shouldPoll, handleResponse: storePositions });
  useBalancesQuery({ enabled, shouldPoll });

  const { getLastRefreshTime, refreshAPIs } = useRefetchAccountBalanceAPIsOnDegradedMode();
  useFocusEffect(
    useCallback(() => {
      if (isFirstVisit.current) {
        isFirstVisit.current = false;
        return;
      }
      if (isAuthenticated && Date.now() > getLastRefreshTime() + FRESH_MS) refreshAPIs();
    }, [isAuthenticated, getLastRefreshTime, refreshAPIs]),
  );
  return null;
}
AccountEquityCardQueries.displayName = 'AccountEquityCardQueries';
