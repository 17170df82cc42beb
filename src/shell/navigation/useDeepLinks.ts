import { useEffect } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { MAIN_STACK } from '@/config/names/routeNames';
import { links } from '@/platform/links';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { isNeedlessLogin, readDeepLink } from './deepLinks';
import { navigationRef } from './navigationRef';
import { openExternalLink } from './openExternalLink';
import { useAppNavigation } from './useAppNavigation';
import { useCustomNavigation } from './useCustomNavigation';

let isInitialLinkOpened = false;

/**
 * On Android a link can open a new window of a client that still runs. That window has an initial link
 * of its own.
 */
export function expectInitialLink() {
  isInitialLinkOpened = false;
}

/** Follows the link that opened the client's window, once, and every link that reaches it while it runs. */
export function useDeepLinks() {
  const { navigate } = useAppNavigation();
  const { customNavigate } = useCustomNavigation();
  const openPage = useLatest(customNavigate);

  useEffect(() => {
    const open = (link: string) => {
      const target = readDeepLink(link);
      if (!target) return;
      if (target.opens === 'browser') return openExternalLink(target.address);
      const { appUrl } = target;
      if (isOnWebView()) navigate(MAIN_STACK.WEBVIEW, appUrl ? { appUrl } : {});
      // Straight from a native screen: the web view behind it is blank, and the back button would stop there.
      else if (appUrl && !isNeedlessLogin(appUrl)) openPage.current({ route: appUrl });
    };

    if (!isInitialLinkOpened) {
      isInitialLinkOpened = true;
      links.readInitial().then((link) => link && open(link));
    }
    return links.subscribe(open);
  }, [navigate, openPage]);
}

const isOnWebView = () =>
  useWebViewStore.getState().isWebViewLoading ||
  navigationRef.getCurrentRoute()?.name === MAIN_STACK.WEBVIEW;
