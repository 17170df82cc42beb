/*
 * Combines profile, bank accounts, wallet balance and network state into one verification status
 * for screens to read. The verdict itself comes from kycStatusOf, which gets an empty profile
 * while nobody is logged in. Around it the hook adds the end of the grace period, the loading and
 * error flags and a way to open the verification page.
 */
import type { UserProfile } from '@app/api/profile/userProfile';
import { useBalancesSelectors, useCombinedProfileSelector } from '@app/bindings/dataSelectors';
import { useAuthToken } from '@app/bindings/hooks';
import { useBalancesQuery } from '@app/bindings/queries';
import { add, getDateTime } from '@app/calculations/dates/dateTime';
import { GRACE_DAYS_FOR_REFRESH_KYC } from '@app/config/constants/compliance';
import { VANILLA_SETTLING_ASSET } from '@app/config/environment/appConstants';
import { FEATURE_FLAGS } from '@app/config/names/featureFlags';
import { isEmpty } from '@app/config/values/valueTests';
import { routes } from '@app/config/web-app/routes';
import { useNetworkStatus } from '@shell/device/useNetworkStatus';
import { useCustomNavigation } from '@shell/navigation/useCustomNavigation';
import { useCallback, useMemo } from 'react';
import { kycStatusOf } from './kycStatus';

/**
 * One shared object, so that the memo below sees the same profile on each render while logged out
 * and does not work out the status again.
 */
const NOBODY: UserProfile = {};
/**
 * Settled once when the module loads. With the flag off it is 0, and the grace period ends on the
 * expiry date itself.
 */
const GRACE_DAYS = FEATURE_FLAGS.gracePeriodForRefreshKyc ? GRACE_DAYS_FOR_REFRESH_KYC : 0;

/** The state of the user's verification, the same on every screen. */
export function useKycStatus() {
  const { isAuthenticated } = useAuthToken();
  const user = useCombinedProfileSelector();
  const wallets = useBalancesSelectors();
  // A refresh that fails leaves the former balances in place.
  const { isLoadingError: isErrorBalances } = useBalancesQuery();
  const network = useNetworkStatus();
  const { customNavigate } = useCustomNavigation();

  const { allProfileData, bankAccountData, kycExpiryDate } = user;
  const { bankAccounts } = user.bankAccountSelector;
  const profile = isAuthenticated ? allProfileData : NOBODY;
  const balance = wallets.getAvailableBalanceBySymbol(VANILLA_SETTLING_ASSET);
  const status = useMemo(
    () => kycStatusOf({ profile, bankAccounts, balance }),
    [profile, bankAccounts, balance],
  );
  const gracePeriodExpiryDate = useMemo(
    () => add(getDateTime(kycExpiryDate), GRACE_DAYS),
    [kycExpiryDate],
  );
  const openIdentityVerifySite = useCallback(
    () => customNavigate({ route: routes.account.identityVerification }),
    [customNavigate],
  );

  // Missing profile or bank data counts as loading only while there is no connection. A network
  // state that is not known yet counts as no connection.
  const isUserUnknown = isEmpty(allProfileData) || isEmpty(bankAccountData);
  return {
    ...status,
    gracePeriodExpiryDate,
    nriStatus: allProfileData.nri_status,
    isLoading: user.isLoading || wallets.isLoading || (isUserUnknown && !network?.isConnected),
    isFetching: user.isFetching,
    isErrorBalances,
    openIdentityVerifySite,
  };
}
