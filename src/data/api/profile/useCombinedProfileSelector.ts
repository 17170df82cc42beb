import { useMemo } from 'react';
import { numberOf } from '@/calculations/numeric';
import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { useBankAccountQuery, useSubAccountsEquityQuery } from '../account/walletQueries';
import { useEnvironment } from '../environment/EnvironmentProvider';
import { useProfileQuery, useUsersProfileQuery } from './useProfileQuery';
import type { UserProfile } from './userProfile';

const NOBODY: UserProfile = {};

const textOf = (value: unknown) => String(value ?? '');

/** Who the user is. Most of it counts only while the login lasts. */
export function useCombinedProfileSelector() {
  const { isAuthenticated } = useEnvironment();
  const profile = useProfileQuery();
  const usersProfile = useUsersProfileQuery();
  const bankAccountData = useBankAccountQuery().data?.result;
  const subAccountsData = useSubAccountsEquityQuery().data?.result ?? EMPTY_ARRAY;

  const allProfileData = useMemo(
    (): UserProfile => ({ ...profile.data?.result, ...usersProfile.data?.result }),
    [profile.data, usersProfile.data],
  );
  const user = isAuthenticated ? allProfileData : NOBODY;
  // A change of preferences renews the first record alone: the second still holds the old ones.
  const preferences = (isAuthenticated && profile.data?.result?.preferences) || user.preferences;

  return {
    allProfileData,
    activeMarginMode: user.margin_mode ?? null,
    basicUserDetailsSelector: {
      accountName: textOf(user.account_name),
      email: textOf(user.email),
      firstName: textOf(user.first_name),
      lastName: textOf(user.last_name),
      nickname: textOf(user.nick_name),
      phone: textOf(user.phone_number),
      uid: numberOf(user.id),
    },
    profileSelectorByProp: <Key extends keyof UserProfile>(key: Key) => user[key] ?? null,
    preferencesSelector: preferences ?? null,
    quantityDropdownPreferenceSelector: preferences?.quantity_dropdown_preference ?? null,
    isSubAccountUser: user.is_sub_account ?? null,
    kycExpiryDate: user.kyc_expiry_date ?? null,
    trackingInfoSelector: allProfileData.tracking_info,
    bankAccountData,
    bankAccountSelector: { bankAccounts: bankAccountData?.bank_details ?? EMPTY_ARRAY },
    subAccountsData,
    subAccountsDataSelector: (key: string | number) =>
      isAuthenticated ? ((subAccountsData as Record<string, unknown>)[key] ?? null) : null,
    isFetching: profile.isFetching || usersProfile.isFetching,
    isLoading: profile.isLoading || usersProfile.isLoading,
  };
}
