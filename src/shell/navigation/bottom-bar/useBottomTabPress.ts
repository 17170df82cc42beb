/*
 * Turns a press on a bottom tab into navigation. Home and, when switched on, Markets open native
 * screens; other presses send the tab's route to the page and then bring the web view forward.
 * Each departure first records the screen being left.
 */
import { MAIN_STACK } from '@/config/names/routeNames';
import { activeScreenGetter, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { navigatePage, useWebView } from '@/shell/bridge/mainWebView';
import {
  setPreviousScreen,
  setWebViewDestination,
} from '@/shell/services/crash-reporting/screenTrail';
import { useIsEnableNativeMarketsScreen } from '@/shell/services/remote-config/remoteConfigStore';
import { useAppNavigation } from '../useAppNavigation';
import type { BottomTab } from './bottomTabs';

export function useBottomTabPress() {
  const webView = useWebView();
  const { navigate, showWebView } = useAppNavigation();
  const isMarketsNative = useIsEnableNativeMarketsScreen();
  const getActiveScreen = useDeviceDetailsStore(activeScreenGetter);

  return (tab: BottomTab) => {
    // Read at the press, since the screen may have changed after the last render.
    const activeScreen = getActiveScreen();
    const leave = () => activeScreen && setPreviousScreen(activeScreen);

    if (tab.id === 'tabHome') {
      if (activeScreen === MAIN_STACK.HOME) return;
      leave();
      return navigate(MAIN_STACK.HOME);
    }
    if (tab.id === 'tabMarkets' && isMarketsNative) {
      leave();
      return navigate(MAIN_STACK.MARKETS);
    }

    // Both branches for Home have returned by now, so `tab` is known to have a `route`.
    navigatePage(tab.route, webView);
    leave();
    setWebViewDestination(tab.label.toUpperCase());
    showWebView();
  };
}
