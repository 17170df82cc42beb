/*
 * Builds one memoised object of handlers for account buttons. Two small factories make the
 * handlers that move the user: names from `MAIN_STACK` go to `navigate`, entries of `routes` go to
 * `customNavigate`, and an event name, where given, is reported before the move. Clearing the
 * storage and restarting are handed on as they are.
 */
import { useMemo } from 'react';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import { appControl } from '@/platform/app-control';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { clearLocalStorage } from './clearLocalStorage';

/**
 * What the buttons around the account do, for those that need not know who is logged in. The functions
 * stay the same as long as the calling screen does.
 */
export function useAccountActions() {
  const { navigate } = useAppNavigation();
  const { customNavigate } = useCustomNavigation();

  // The object is rebuilt when either navigation function changes, so it is only as stable as
  // those two.
  return useMemo(() => {
    const toScreen = (screen: string, eventName?: string) => () => {
      // The login, sign-up, QR, deletion and network logger entries give no event name and just
      // navigate.
      if (eventName) trackEventOfUser(eventName);
      navigate(screen);
    };
    const toPage = (route: string, eventName: string) => () => {
      trackEventOfUser(eventName);
      customNavigate({ route });
    };
    // `appControl.restart` is handed over as a bare function and so loses `appControl` as its
    // `this`.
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
