import {
  useBankAccountQuery,
  useFundsQuery,
  useSubAccountsEquityQuery,
} from '@app/api/account/walletQueries';
import { useBalancesQuery } from '@app/api/balances/useBalancesQuery';
import { useAppliedOffersQuery } from '@app/api/content/offers';
import { useBellAlertsQuery } from '@app/api/content/useBellAlertsQuery';
import { useFuturesMarketQuery } from '@app/api/markets/marketQueries';
import { useRecentSearchQuery } from '@app/api/markets/searchQueries';
import { useProductsRedactedQuery } from '@app/api/products/useProductsRedactedQuery';
import { useProfileQuery, useUsersProfileQuery } from '@app/api/profile/useProfileQuery';
import { useTradePreferencesQuery } from '@app/api/profile/useTradePreferencesQuery';
import { useAuthTokenRefresher } from '@app/api/session/useAuthTokenRefresher';
import { useSettingsQuery } from '@app/api/settings/useSettingsQuery';
import { useTickerQuery } from '@app/api/tickers/useTickerQuery';

/** What every screen needs of the exchange, so that it is there before the first one asks. */
export function AppInitialQueries() {
  useInitialAppLoadQueries();
  return null;
}

/** The same for what belongs to the user; mounted while somebody is logged in. */
export function AppAuthenticatedQueries() {
  useInitialAuthenticatedQueries();
  useAuthTokenRefresher();
  return null;
}

export function useInitialAppLoadQueries() {
  useSettingsQuery({ enabled: true });
  useFundsQuery();
  useTickerQuery();
  useProductsRedactedQuery();
  useFuturesMarketQuery({ filterBy: 'new', pollApi: false });
}

export function useInitialAuthenticatedQueries() {
  useProfileQuery();
  useUsersProfileQuery();
  useBellAlertsQuery();
  useBankAccountQuery();
  useTradePreferencesQuery();
  useBalancesQuery({ enabled: true });
  useAppliedOffersQuery();
  useRecentSearchQuery();
  useSubAccountsEquityQuery();
}
