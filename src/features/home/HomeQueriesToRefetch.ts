import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import {
  useBankAccountQuery,
  useFiatDepositsQuery,
  useWithdrawalsQuery,
} from '@/data/api/account/walletQueries';
import { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
import { useBellAlertsQuery } from '@/data/api/content/useBellAlertsQuery';
import { useProfileQuery, useUsersProfileQuery } from '@/data/api/profile/useProfileQuery';
import { runAfterInteractions } from '@/platform/interactions';

/** Asks anew at each visit: the user may have changed all of this on a page of the web application. */
export function HomeQueriesToRefetch() {
  const queries = [
    useProfileQuery(),
    useUsersProfileQuery(),
    useBankAccountQuery(),
    useBalancesQuery(),
    useFiatDepositsQuery(),
    useWithdrawalsQuery(),
    useBellAlertsQuery(),
  ];
  const refetchAll = useLatestCallback(() => {
    for (const { refetch } of queries) void refetch();
  });
  // Home is seen first.
  useFocusEffect(useCallback(() => runAfterInteractions(refetchAll), [refetchAll]));
  return null;
}
HomeQueriesToRefetch.displayName = 'HomeQueriesToRefetch';
