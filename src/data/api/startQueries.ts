import {
  useBankAccountQuery,
  useFundsQuery,
  useSubAccountsEquityQuery,
} from './account/walletQueries';
import { useBalancesQuery } from './balances/useBalancesQuery';
import { useAppliedOffersQuery } from './content/offers';
import { useBellAlertsQuery } from './content/useBellAlertsQuery';
import { useIsUnderMaintenance } from './device/appStatusStore';
import { useFuturesMarketQuery } from './markets/marketQueries';
import { useRecentSearchQuery } from './markets/searchQueries';
import { useProductsRedactedQuery } from './products/useProductsRedactedQuery';
import { useProfileQuery, useUsersProfileQuery } from './profile/useProfileQuery';
import { useTradePreferencesQuery } from './profile/useTradePreferencesQuery';
import { useSettingsQuery } from './settings/useSettingsQuery';
import { useTickerQuery } from './tickers/useTickerQuery';

const MAINTENANCE_POLL_MS = 30_000;

export function useInitialAppLoadQueries() {
  // The live feed tells when a maintenance ends, but may itself be out of reach.
  useSettingsQuery({ pollMs: useIsUnderMaintenance() ? MAINTENANCE_POLL_MS : undefined });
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
