/*
 * Gathers the profile, the bank accounts and the balance in the settling asset, and lets
 * `kycStatusOf` derive the state of verification from them. Each source has a hook of its own, and
 * this one keeps no state besides its memos. The other fields tell how far the result can be
 * relied on, so a screen should look at `isLoading` and `isProfileKnown` before it treats somebody
 * as unverified.
 */
import { useCallback, useMemo } from 'react';
import { add, getDateTime } from '@/calculations/dates/dateTime';
import { GRACE_DAYS_FOR_REFRESH_KYC } from '@/config/constants/compliance';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { FEATURE_FLAGS } from '@/config/names/featureFlags';
import { isEmpty } from '@/config/values/valueTests';
import { routes } from '@/config/web-app/routes';
import { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
import { useBalancesSelectors } from '@/data/api/balances/useBalancesSelectors';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import type { UserProfile } from '@/data/api/profile/userProfile';
import { useNetworkStatus } from '@/shell/device/useNetworkStatus';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { kycStatusOf } from './kycStatus';

/**
 * A single shared object, so that the memo of the status sees the same profile at each render
 * while nobody is signed in.
 */
const NOBODY: UserProfile = {};
/**
 * With the flag off nothing is added, and the grace period ends on the expiry date itself.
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
  // Without a sign-in the profile counts as empty, even if the selector still holds one.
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

  // Looks at the data as the selector gives them, not at `profile`. Offline, missing data cannot
  // arrive, so below they count as loading and not as a user without any; a network state that is
  // not known yet is treated like no connection.
  const isUserUnknown = isEmpty(allProfileData) || isEmpty(bankAccountData);
  return {
    ...status,
    gracePeriodExpiryDate,
    nriStatus: allProfileData.nri_status,
    isLoading: user.isLoading || wallets.isLoading || (isUserUnknown && !network?.isConnected),
    isFetching: user.isFetching,
    /** Without a profile everybody looks unverified. */
    isProfileKnown: !isEmpty(profile),
    isErrorBalances,
    openIdentityVerifySite,
  };
}
