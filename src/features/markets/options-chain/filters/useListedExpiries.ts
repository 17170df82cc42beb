/*
 * Joins the expiry query with the underlying from the markets store and gives the settlement times
 * that fit both calls and puts settings below. The picker and the date setter both use it, so they
 * work from the same list.
 */
import { useMemo } from 'react';
import { getSettlementTimesFromOptionsExpiry } from '@/calculations/options-chain/expiries';
import { ContractType } from '@/config/constants/trading';
import { marketsActiveUnderlyingSelector, useMarketsStore } from '@/data/api/markets/marketsStore';
import { useOptionsExpiryInfoQuery } from '@/data/api/options-chain/useOptionsExpiryInfoQuery';

const OPTION_TYPES = [ContractType.CALL_OPTIONS, ContractType.PUT_OPTIONS];

/** The expiries of the chosen underlying as the exchange lists them, nearest first. */
export function useListedExpiries() {
  const underlying = useMarketsStore(marketsActiveUnderlyingSelector);
  const query = useOptionsExpiryInfoQuery();
  const { data } = query;
  // Recomputed only for new data or another underlying; otherwise callers get the same array.
  const expiries = useMemo(
    () => getSettlementTimesFromOptionsExpiry(data, OPTION_TYPES, underlying).unformatted,
    [data, underlying],
  );
  // The query's own fields are passed on, because callers also need isLoading, isFetching and
  // refetch.
  return { ...query, expiries };
}
