/*
 * Joins the figures of the account, the state of the socket and the refresh into the props of
 * `AccountEquityCard`. It works out only two things itself: whether the figures can be shown, and
 * whether a refresh is running.
 */
import { useRefreshAccountBalanceAPIs } from '@app/socket/account/useRefreshAccountBalanceAPIs';
import { useAuthSocketSelector } from '@app/socket/selectors/useAuthSocketSelector';
import { useAccountEquityCalculations } from '../useAccountEquityCalculations';
import { AccountEquityCard } from './AccountEquityCard';
import { useAccountEquityHelper } from './useAccountEquityHelper';

/** The card with the user's account in it, moving with the market. */
export function AccountEquityCardWrapper() {
  const account = useAccountEquityCalculations();
  const isSocketAuthenticated = useAuthSocketSelector();
  const { refreshAPIs, isRefetching: isAccountRefetching } = useRefreshAccountBalanceAPIs();
  // The helper is given `refreshAPIs` and returns the function that the card calls. Either hook
  // may report a refresh, so the card is told of both.
  const { isRefetching, refetchByUser } = useAccountEquityHelper({ refreshAPIs });

  // With an authenticated socket the figures wait for a mark price; without one the price is
  // ignored and valid position data is enough.
  return (
    <AccountEquityCard
      formattedInrEquity={account.formattedInrEquity}
      formattedUsdEquity={account.formattedUsdEquity}
      isDataAvailable={
        isSocketAuthenticated ? account.isMarkPriceAvailable : !account.isInvalidPositionData
      }
      positionsCount={account.positionsCount}
      openOrdersCount={account.openOrdersCount}
      totalUnrealizedPnl={account.totalUnrealizedPnl}
      refreshAccountBalanceAPIs={refetchByUser}
      isAccountBalanceAPIsRefreshing={isRefetching || isAccountRefetching}
    />
  );
}
AccountEquityCardWrapper.displayName = 'AccountEquityCardWrapper';
