/*
 * Joins the combined profile, the stored login and the account handlers into one object. The kind
 * of login is worked out from the stored login alone, while name, address and id come from the
 * profile selector.
 */
import { LoggedUserType } from '@/config/constants/compliance';
import type { SessionUser } from '@/config/names/sessionUser';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useUserStore } from '@/data/api/session/userStore';
import { useAccountActions } from './useAccountActions';

/** Who is logged in, and what the buttons around the account do. */
export function useProfile() {
  const { basicUserDetailsSelector, isSubAccountUser, subAccountsData } =
    useCombinedProfileSelector();
  const login = useUserStore(({ user }) => user);
  const actions = useAccountActions();

  const { accountName, email, uid } = basicUserDetailsSelector;
  const loggedUserType = loggedUserTypeOf(login);
  // `hasSubAccounts` is a count when the selector has a list and a boolean otherwise, so callers
  // can rely just on its being truthy: three accounts give 3, an empty list 0.
  return {
    accountName,
    email,
    uid,
    isSubAccountUser,
    hasSubAccounts: Array.isArray(subAccountsData)
      ? subAccountsData.length
      : hasEntries(login.sub_accounts),
    isSubAccountHasSameEmail:
      Boolean(isSubAccountUser) && login.email === login.main_account?.email,
    getLoggedUserType: () => loggedUserType,
    isMainAccountLogin: loggedUserType === LoggedUserType.MAIN_ACCOUNT_LOGIN,
    isSubAccountLogin: loggedUserType === LoggedUserType.SUB_ACCOUNT_LOGIN,
    isSwitchedSubAccount: loggedUserType === LoggedUserType.SWITCHED_SUB_ACCOUNT,
    ...actions,
  };
}

/** A main account that uses one of its sub-accounts keeps its own login at hand. */
function loggedUserTypeOf(login: SessionUser): LoggedUserType {
  // Has to come first: a switched login can carry `is_sub_account` too, and would otherwise pass
  // for a sub-account's own login.
  if (login.main_account) return LoggedUserType.SWITCHED_SUB_ACCOUNT;
  return login.is_sub_account
    ? LoggedUserType.SUB_ACCOUNT_LOGIN
    : LoggedUserType.MAIN_ACCOUNT_LOGIN;
}

const hasEntries = (list: unknown) => Array.isArray(list) && list.length > 0;
