import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import { isAndroid } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { shellLog } from '@/config/reporting/log';
import { isLoginRoute, isSignupRoute } from '@/config/web-app/routes';
import type { NavigationReport } from '@/platform/web-view/contract';
import type { MainWebViewRef } from '@/shell/bridge/mainWebView';
import { isWebAppAddress } from '@/shell/bridge/webAppOrigin';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import {
  getWebViewHeader,
  headerAfterHistoryChange,
} from '@/shell/navigation/web-view-header/webViewHeaderRules';
import { useIsEnableNativeMarketsScreen } from '@/shell/services/remote-config/remoteConfigStore';

interface Inputs {
  webViewRef: MainWebViewRef;
  webViewCanGoBackRef: RefObject<boolean>;
  /** Until the first page has loaded. */
  webViewLoading: boolean;
}

/** Follows the main web view, and shows native screens in place of the pages that have one. */
export function useWebViewNavigation({ webViewRef, webViewCanGoBackRef, webViewLoading }: Inputs) {
  const { navigate } = useAppNavigation();
  const isFocused = useIsFocused();
  const isMarketsNative = useIsEnableNativeMarketsScreen();
  const { setHeader, setIsOnWebApplication, setUri } = useWebViewStore((state) => state.actions);
  const loadingAddress = useRef('');

  /** The native form replaces the page's, which must not stand there when the user comes back. */
  function openAuthScreen(screen: string) {
    navigate(screen);
    webViewRef.current?.goBack?.();
    if (!isFocused) webViewObjects.setIsAlreadyExited(true);
  }

  function openNativeScreen(screen: string) {
    webViewRef.current?.clearHistory?.();
    navigate(screen);
  }

  function handleNavigationStateChange({ url, loading, canGoBack }: NavigationReport) {
    shellLog.info('WebViewNavigationState', url.replace(/[?#].*/, ''));

    const { uri, isOnWebApplication } = useWebViewStore.getState();
    if (uri?.includes('/app/loader') && !url.includes('/app/loader'))
      webViewObjects.setFirstPage(url);
    webViewCanGoBackRef.current = canGoBack;
    // While a page begins to load, the one before it may still be there.
    setIsOnWebApplication(isWebAppAddress(url) && (!loading || isOnWebApplication));

    const isEndOfLoad = !loading && url === loadingAddress.current;
    loadingAddress.current = loading ? url : '';
    // The start of its load has led away from it already.
    if (isEndOfLoad && (isSignupRoute(url) || isLoginRoute(url))) return;

    const isInFront = isFocused && !webViewLoading;
    if (isSignupRoute(url)) return openAuthScreen(MAIN_STACK.SIGN_UP);
    if (isLoginRoute(url)) return openAuthScreen(MAIN_STACK.LOGIN);
    if (
      isAndroid &&
      isMarketsNative &&
      uri?.includes('/trade/') &&
      url.includes('basketOrder/trade?basketOrderViewOrigin=markets')
    ) {
      return openNativeScreen(MAIN_STACK.MARKETS);
    }
    if (isInFront && url.includes('app/home')) return openNativeScreen(MAIN_STACK.HOME);
    if (isInFront && isMarketsNative && url.includes('app/futures/markets')) {
      return openNativeScreen(MAIN_STACK.MARKETS);
    }

    setUri(url);
    const header = getWebViewHeader({ url, isLoading: loading });
    if (header) setHeader(header);
  }

  return {
    handleNavigationStateChange,
    handleHistoryChange: ({ url }: { url?: string }) => setHeader(headerAfterHistoryChange(url)),
    setUri,
  };
}
