/*
 * Works out the status from the margin mode of the profile, the balance in the settling asset and
 * the margins in the private socket store. A healthy account, an isolated one and a missing login
 * all end as `undefined`, so callers need a single check.
 */
import { AGGREGATE_STATUS_KEYS } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useBalancesSelectors } from '@/data/api/balances/useBalancesSelectors';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { crossMarginStatus, portfolioMarginStatus } from './accountStatus';

/** What is wrong with the account as a whole. With isolated margin each position stands for itself. */
export function useAccountStatus() {
  const { isAuthenticated } = useAuthToken();
  const { activeMarginMode } = useCombinedProfileSelector();
  const balance = useBalancesSelectors().getBalanceBySymbol(VANILLA_SETTLING_ASSET);
  const status = usePrivateChannelsStore(({ crossMargin, portfolioMargin }) =>
    activeMarginMode === 'portfolio'
      ? portfolioMarginStatus(portfolioMargin.aggregate, balance)
      : crossMarginStatus(crossMargin),
  );
  const isHealthy = status === AGGREGATE_STATUS_KEYS.HEALTHY;
  // Isolated mode went through the cross margin branch above, so its result has to be dropped
  // here.
  return isAuthenticated && activeMarginMode !== 'isolated' && !isHealthy ? status : undefined;
}
