import { useCallback } from 'react';
import { MAIN_STACK } from '@/config/names/routeNames';
import { MARKETS_TAB_INDEX, useMarketsStore } from '@/data/api/markets/marketsStore';
import { navigatePage, useWebView } from '@/shell/bridge/mainWebView';
import { linkedWebAppPath } from '@/shell/bridge/webAppOrigin';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useIsEnableNativeMarketsScreen } from '@/shell/services/remote-config/remoteConfigStore';
import { canShowPage } from './canShowPage';
import { openExternalLink } from './openExternalLink';
import { useAppNavigation } from './useAppNavigation';

interface Destination {
  /** The full address of a page, as in the table `routes`. */
  route: string;
  openUrlExternally?: boolean;
  /** The caller is the screen that shows pages from outside the web application. */
  isFromLandingPage?: boolean;
  /** The page is the assistant, which the user enters with the login of the client. */
  isAssistant?: boolean;
}

/**
 * The one way to a page: to the web application in the main web view, to the native screen that
 * replaces the page, or out of the client.
 */
export function useCustomNavigation() {
  const webView = useWebView();
  const navigation = useAppNavigation();
  const isMarketsNative = useIsEnableNativeMarketsScreen();

  const customNavigate = useCallback(
    ({
      route,
      openUrlExternally = false,
      isFromLandingPage = false,
      isAssistant = false,
    }: Destination) => {
      if (openUrlExternally) return openExternalLink(route);
      if (!webView.current || !canShowPage(route)) return;

      // The order decides: the first test that holds wins.
      const path = linkedWebAppPath(route);
      if (path === undefined) {
        return navigation.pushNext(MAIN_STACK.LANDING_PAGE_WEBVIEW, { url: route, isAssistant });
      }
      if (path.startsWith('/signup')) return navigation.pushNext(MAIN_STACK.SIGN_UP);
      if (path.startsWith('/login')) return navigation.pushNext(MAIN_STACK.LOGIN);
      if (isMarketsNative && path.includes('/markets')) {
        useMarketsStore.getState().setActiveMarketsTabIndex(MARKETS_TAB_INDEX.FUTURES);
        return navigation.navigate(MAIN_STACK.MARKETS);
      }
      if (path.startsWith('/home')) return navigation.navigate(MAIN_STACK.HOME);

      // A login that an earlier page has opened says nothing about this one.
      webViewObjects.setIsAlreadyExited(false);
      webView.current.clearHistory?.();
      navigatePage(path, webView);
      if (isFromLandingPage) {
        navigation.goBack();
        if (path.includes('/login')) navigation.navigate(MAIN_STACK.LOGIN);
        else if (path.includes('/signup')) navigation.navigate(MAIN_STACK.SIGN_UP);
        else navigation.navigate(MAIN_STACK.WEBVIEW, {});
        return;
      }
      // The page may still answer that a native screen takes its place.
      navigation.showWebView(() => {
        const isWanted = !webViewObjects.isAlreadyExited;
        webViewObjects.setIsAlreadyExited(false);
        return isWanted;
      });
    },
    [webView, navigation, isMarketsNative],
  );

  /** After a login that the web application asked for: back to the page that wanted it. */
  function handleCustomAuthFlowNavigate() {
    requestAnimationFrame(() => {
      const { customRoute, nativeScreenPostLogin, path } = webViewObjects.authRedirectParams;
      navigation.popToTop();
      if (nativeScreenPostLogin) {
        navigation.navigate(nativeScreenPostLogin, {});
        navigation.navigate(MAIN_STACK.WEBVIEW, {});
      }
      webView.current?.clearHistory?.();
      navigatePage(customRoute || path, webView);
    });
  }

  /** Opens the login `screen`. After it come `nativeScreenPostLogin` and the page at `path`. */
  function navigateToWebviewLogin(nativeScreenPostLogin: string, screen: string, path: string) {
    navigation.navigate(screen);
    if (path) webViewObjects.setIsAuthFromWebview(true, { nativeScreenPostLogin, path });
  }

  return { customNavigate, handleCustomAuthFlowNavigate, navigateToWebviewLogin };
}
