import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { queryClient } from '@/data/api/cache/queryClient';
import { authTokenMap } from '@/data/api/session/authTokenMap';
import type { WebViewHandle, WebViewProps } from '@/platform/web-view/contract';
import { navigatePage, useWebView } from '@/shell/bridge/mainWebView';
import { webAppPathOf } from '@/shell/bridge/webAppOrigin';
import { expectNewWebView, wantedPage, webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { useIsEnableNativeMarketsScreen } from '@/shell/services/remote-config/remoteConfigStore';
import { useWebViewMessage } from './dispatcher/useWebViewMessage';
import { reportLoadError } from './loading/reportWebViewFailure';
import { useLoadCompletion } from './loading/useLoadCompletion';
import { useShownPage } from './loading/useShownPage';
import { useNativeEvents } from './useNativeEvents';
import { useWebViewNavigation } from './useWebViewNavigation';

/** Whoever comes back from a login that the page wanted has been led on by then. */
const FORGET_LOGIN_MS = 1000;
/** Whoever still sees the blank page then, on which the web application waits, is led home. */
const LEAVE_LOADER_MS = 500;

export function useVantuWebView() {
  const webView = useWebView();
  const navigation = useNavigation();
  const isLoading = useWebViewStore((state) => state.isWebViewLoading);
  const { loadEnded, pageIsReady, setProgressValue } = useWebViewStore((state) => state.actions);
  const { completeLoad, hasLoaded, showHome } = useLoadCompletion();
  const page = useShownPage();

  const webViewCanGoBackRef = useRef(false);
  // The same for the back button, which goes by what was drawn last.
  const [canGoBack, setCanGoBack] = useState(false);
  const { handleNavigationStateChange, handleHistoryChange } = useWebViewNavigation({
    webViewRef: webView,
    webViewCanGoBackRef,
    webViewLoading: isLoading,
  });
  const onMessage = useWebViewMessage({
    webViewRef: webView,
    handleHistoryChange,
    onPageSeen: page.seen,
    onAppLoadedMessage() {
      pageIsReady();
      page.works();
      completeLoad();
      // It has heard nothing that was said while it loaded.
      const path = webAppPathOf(webViewObjects.awaitedPage);
      if (path) navigatePage(path, webView);
    },
  });
  useNativeEvents({ webViewRef: webView });
  useMarketsFlag(hasLoaded);
  useArrival(showHome, page.retry);
  useEffect(() => {
    // Nothing else ends the splash when no page comes.
    if (page.failure) completeLoad();
  }, [page.failure, completeLoad]);
  useEffect(() => expectNewWebView, []);

  const historyIsGone = useCallback(() => {
    webViewCanGoBackRef.current = false;
    setCanGoBack(false);
  }, []);
  const attach = useCallback(
    (view: WebViewHandle | null) => {
      webView.current = view && {
        injectJavaScript: (script) => view.injectJavaScript(script),
        open: (address) => view.open(address),
        goBack: () => view.goBack(),
        clearHistory() {
          view.clearHistory();
          // It reports nothing before the page moves on, which may never be.
          historyIsGone();
        },
      };
      historyIsGone();
    },
    [webView, historyIsGone],
  );

  function goBack() {
    const isOnFirstPage = useWebViewStore.getState().uri === webViewObjects.firstPage;
    const hasPast = webViewCanGoBackRef.current && !isOnFirstPage;
    if (hasPast && webView.current?.goBack) webView.current.goBack();
    else if (navigation.canGoBack()) navigation.goBack();
  }

  const handlers = {
    ref: attach,
    onNavigation(report) {
      if (webAppPathOf(report.url) === undefined) page.left();
      if (report.loading) page.loadStarted(report.url);
      handleNavigationStateChange(report);
      // A native screen that takes the place of the page ends its history.
      setCanGoBack(webViewCanGoBackRef.current);
    },
    onMessage,
    onProgress: setProgressValue,
    onLoadEnd({ loading }) {
      if (loading) return;
      loadEnded();
      page.loadEnded();
      completeLoad();
    },
    onLoadError(error) {
      page.failed();
      reportLoadError(error);
    },
    onServerError: page.refused,
    onRendererGone(report) {
      historyIsGone();
      page.rendererGone(report);
    },
  } satisfies Partial<WebViewProps>;

  return { webView, page, isLoading, canGoBack, goBack, handlers };
}

/** Tells each page that has loaded whether the client has markets of its own, and at each change. */
function useMarketsFlag(hasLoaded: boolean) {
  const webView = useWebView();
  const isMarketsNative = useIsEnableNativeMarketsScreen();
  const loads = useWebViewStore((state) => state.loads);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page goes by what held at the start
  useEffect(() => {
    if (!hasLoaded) return;
    webView.current?.injectJavaScript(`window.isRNMarketsScreen=${isMarketsNative};\ntrue;`);
  }, [hasLoaded, isMarketsNative, loads, webView]);
}

/** What is due once the web view has come to the front, unless it goes again before. */
function useArrival(showHome: () => void, retry: () => void) {
  const latestRetry = useLatest(retry);
  useFocusEffect(
    useCallback(() => {
      latestRetry.current();
      const forgetLogin = webViewObjects.isAuthFromWebview
        ? setTimeout(() => webViewObjects.setIsAuthFromWebview(false), FORGET_LOGIN_MS)
        : undefined;
      const leaveLoader = setTimeout(() => {
        if (webAppPathOf(wantedPage())?.startsWith('/loader')) showHome();
      }, LEAVE_LOADER_MS);
      return () => {
        clearTimeout(forgetLogin);
        clearTimeout(leaveLoader);
        // The page may have lost the login without a word: asking for the profile shows it.
        if (authTokenMap.get(STORAGE_KEYS.AUTH)) {
          void queryClient.refetchQueries({ queryKey: [CACHE_KEYS.PROFILE] });
        }
      };
    }, [showHome, latestRetry]),
  );
}
