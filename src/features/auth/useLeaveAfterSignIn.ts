import { useRef } from 'react';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import { MAIN_STACK, MARKETS_TABS_STACK } from '@/config/names/routeNames';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { MARKETS_TAB_INDEX, useMarketsStore } from '@/data/api/markets/marketsStore';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { useReplaceScreen } from './useReplaceScreen';

/** Lets the screens of the new login draw before they are shown. */
const LEAVING_DELAY_MS = 100;

interface Leaving {
  /** Whether a login that the web application asked for ends there. */
  returnsToPage: boolean;
  /** Where a login ends that nobody asked for. */
  end: 'home' | 'top';
}

/** The way from a finished login to where the user came from, unless they have left by themselves. */
export function useLeaveAfterSignIn() {
  const { navigate, popToTop } = useAppNavigation();
  const replace = useReplaceScreen();
  const { handleCustomAuthFlowNavigate } = useCustomNavigation();

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useUnmount(() => clearTimeout(timer.current));

  return function leaveAfterSignIn({ returnsToPage, end }: Leaving) {
    const { authRedirectParams, isAuthFromWebview } = webViewObjects;
    // A native screen that wants a login for a page gets it from every kind of login.
    const isOnTheWay = returnsToPage || Boolean(authRedirectParams.nativeScreenPostLogin);
    if (isOnTheWay && isAuthFromWebview) {
      handleCustomAuthFlowNavigate();
      return;
    }
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const { isAuthFromNative, screen } = webViewObjects;
      if (useSettingsSlice.getState().appStatus === 'degraded_mode') {
        replace(MAIN_STACK.DEGRADED_MODE_NOTIFY_SCREEN);
      } else if (isAuthFromNative && screen) {
        if (screen === MARKETS_TABS_STACK.WATCHLIST) {
          useMarketsStore.getState().setActiveMarketsTabIndex(MARKETS_TAB_INDEX.WATCHLIST);
        }
        navigate(MAIN_STACK.MARKETS, { screen });
      } else if (end === 'home') {
        navigate(MAIN_STACK.HOME);
      } else {
        popToTop();
      }
    }, LEAVING_DELAY_MS);
  };
}
