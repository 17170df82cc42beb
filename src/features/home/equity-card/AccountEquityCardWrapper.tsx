import { useRefreshAccountBalanceAPIs } from '@/data/socket/account/useRefreshAccountBalanceAPIs';
import { AccountEquityCard } from './AccountEquityCard';
import { useAccountEquityHelper } from './useAccountEquityHelper';
import { useSteadyAccount } from './useSteadyAccount';

/** The card with the user's account in it, moving with the market. */
export function AccountEquityCardWrapper() {
  const account = useSteadyAccount();
  const { refreshAPIs, isRefetching: isAccountRefetching } = useRefreshAccountBalanceAPIs();
  const { isRefetching, refetchByUser } = useAccountEquityHelper({ refreshAPIs });

  return (
    <AccountEquityCard
      formattedInrEquity={account.formattedInrEquity}
      formattedUsdEquity={account.formattedUsdEquity}
      isDataAvailable={account.isDataAvailable}
      positionsCount={account.positionsCount}
      openOrdersCount={account.openOrdersCount}
      totalUnrealizedPnl={account.totalUnrealizedPnl}
      refreshAccountBalanceAPIs={refetchByUser}
      isAccountBalanceAPIsRefreshing={isRefetching || isAccountRefetching}
    />
  );
}
AccountEquityCardWrapper.displayName = 'AccountEquityCardWrapper';
