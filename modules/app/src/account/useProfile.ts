/*
 * Gathers in one object what screens need to know about the current user and the actions behind
 * their account buttons. Name, email and sub-account data come from the profile selector, while
 * the kind of login is worked out from the user in the session store. The actions come from a
 * memoized hook and are spread into the result last. The object itself is new on every render, so
 * only the actions are fit for dependency lists.
 */
import { useUserStore } from '@app/api/session/userStore';
import { useCombinedProfileSelector } from '@app/bindings/dataSelectors';
import { LoggedUserType } from '@app/config/constants/compliance';
import { MixPanelEventNames } from '@app/config/constants/eventNames';
import { MAIN_STACK } from '@app/config/names/routeNames';
import type { SessionUser } from '@app/config/names/sessionUser';
import { trackEventOfUser } from '@app/config/reporting/analytics';
import { routes } from '@app/config/web-app/routes';
import { appControl } from '@platform/app-control';
import { useAppNavigation } from '@shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@shell/navigation/useCustomNavigation';
import { useMemo } from 'react';
import { clearLocalStorage } from './clearLocalStorage';

/** Who is logged in, and what the buttons around the account do. */
export function useProfile() {
  const { basicUserDetailsSelector, isSubAccountUser, subAccountsData } =
    useCombinedProfileSelector();
  const login = useUserStore(({ user }) => user);
  const actions = useAccountActions();

  const { accountName, email, uid } = basicUserDetailsSelector;
  const loggedUserType = loggedUserTypeOf(login);
  // `hasSubAccounts` is a number or a boolean: a profile list with three entries gives 3, an empty
  // one 0, and without a list the login's own `sub_accounts` decides between true and false. Test
  // it for truthiness rather than comparing it with `true`.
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
    // Gives the kind worked out in this render, so a copy kept from an earlier render still
    // answers with the old one.
    getLoggedUserType: () => loggedUserType,
    isMainAccountLogin: loggedUserType === LoggedUserType.MAIN_ACCOUNT_LOGIN,
    isSubAccountLogin: loggedUserType === LoggedUserType.SUB_ACCOUNT_LOGIN,
    isSwitchedSubAccount: loggedUserType === LoggedUserType.SWITCHED_SUB_ACCOUNT,
    ...actions,
  };
}

/** A main account that uses one of its sub-accounts keeps its own login at hand. */
function loggedUserTypeOf(login: SessionUser): LoggedUserType {
  // Has to come first: a login with both `main_account` and `is_sub_account` counts as switched,
  // not as a plain sub-account login.
  if (login.main_account) return LoggedUserType.SWITCHED_SUB_ACCOUNT;
  return login.is_sub_account
    ? LoggedUserType.SUB_ACCOUNT_LOGIN
    : LoggedUserType.MAIN_ACCOUNT_LOGIN;
}

const hasEntries = (list: unknown) => Array.isArray(list) && list.length > 0;

/** The functions stay the same as long as the calling screen does. */
function useAccountActions() {
  const { navigate } = useAppNavigation();
  const { customNavigate } = useCustomNavigation();

  return useMemo(() => {
    // Builds a handler and does not navigate yet. Without an event name, as for login and sign-up,
    // the handler opens the screen and tracks nothing.
    const toScreen = (screen: string, eventName?: string) => () => {
      if (eventName) trackEventOfUser(eventName);
      navigate(screen);
    };
    // The counterpart for routes of the web application, which go through `customNavigate`. Here
    // the event name is required.
    const toPage = (route: string, eventName: string) => () => {
      trackEventOfUser(eventName);
      customNavigate({ route });
    };
    // `appControl.restart` is handed over without its object, so it must not rely on `this`.
    return {
      navigateToAccount: toScreen(MAIN_STACK.ACCOUNT, MixPanelEventNames.ACCOUNT_ICON_CLICKED),
      navigateToWallet: toPage(routes.account.balances, MixPanelEventNames.WALLET_CLICKED),
      navigateToNotifications: toPage(routes.bell_alerts, MixPanelEventNames.BELL_ALERTS_CLICKED),
      goToProfileScreen: toScreen(MAIN_STACK.PROFILE, MixPanelEventNames.PROFILE_CLICKED),
      navigateToLogin: toScreen(MAIN_STACK.LOGIN),
      navigateToSignup: toScreen(MAIN_STACK.SIGN_UP),
      navigateToQRLogin: toScreen(MAIN_STACK.LOGIN_VIA_QR),
      goToDeleteAccountScreen: toScreen(MAIN_STACK.ACCOUNT_DELETE),
      goToNetworkLoggerScreen: toScreen(MAIN_STACK.NETWORK_REQUESTS),
      clearLocalStorage,
      handleRestart: appControl.restart,
    };
  }, [navigate, customNavigate]);
}
