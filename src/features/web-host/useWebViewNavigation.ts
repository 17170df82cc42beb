import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import { shellLog } from '@/config/reporting/log';
import type { NavigationReport } from '@/platform/web-view/contract';
import type { MainWebViewRef } from '@/shell/bridge/mainWebView';
import { webAppPathOf } from '@/shell/bridge/webAppOrigin';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import {
  getWebViewHeader,
  headerAfterHistoryChange,
  outsideHeader,
} from '@/shell/navigation/web-view-header/webViewHeaderRules';
import { useIsEnableNativeMarketsScreen } from '@/shell/services/remote-config/remoteConfigStore';
import { replacementOf } from './replacedPages';

interface Inputs {
  webViewRef: MainWebViewRef;
  webViewCanGoBackRef: RefObject<boolean>;
  /** Until the first page has loaded. */
  webViewLoading: boolean;
}

const isLoader = (address?: string) => webAppPathOf(address)?.startsWith('/loader');

/** Where native screens send the page while they are in front. */
const isResting = (address: string) =>
  isLoader(address) || webAppPathOf(address)?.startsWith('/home');

/** Follows the main web view, and shows native screens in place of the pages that have one. */
export function useWebViewNavigation({ webViewRef, webViewCanGoBackRef, webViewLoading }: Inputs) {
  const { navigate } = useAppNavigation();
  const isFocused = useIsFocused();
  const isMarketsNative = useIsEnableNativeMarketsScreen();
  const { navigated, setHeader, setUri } = useWebViewStore((state) => state.actions);
  const startedLoads = useRef(new Set<string>());

  function handleNavigationStateChange({ url, loading, canGoBack }: NavigationReport) {
    shellLog.info('WebViewNavigationState', url.replace(/[?#].*/, ''));
    const { uri } = useWebViewStore.getState();
    navigated({ url, loading });
    webViewCanGoBackRef.current = canGoBack;

    // Whatever was to follow from a load did so at its start, and the user may have moved on since. Android
    // reports an address that a page gives itself while loading as one more start, and ends under the first.
    const isEndOfLoad = !loading && startedLoads.current.has(url);
    const isWhileLoading = loading || startedLoads.current.size > 0;
    if (loading) startedLoads.current.add(url);
    else startedLoads.current.clear();
    if (isEndOfLoad) return;

    const { awaitedPage } = webViewObjects;
    // A slow page still follows to where it was sent before the user asked for another one.
    const isLate = Boolean(awaitedPage) && url !== awaitedPage && isResting(url);
    if (url === awaitedPage || !(isWhileLoading || isLate)) webViewObjects.setAwaitedPage('');
    if (isLoader(uri) && !isLoader(url)) webViewObjects.setFirstPage(url);

    const isInFront = isFocused && !webViewLoading && !isLate;
    const replacement = replacementOf({ address: url, from: uri, isInFront, isMarketsNative });
    if (replacement?.isForm) {
      navigate(replacement.screen);
      // It must not stand there when the user comes back.
      webViewRef.current?.goBack?.();
      if (!isFocused) webViewObjects.setIsAlreadyExited(true);
    } else if (replacement) {
      webViewRef.current?.clearHistory?.();
      navigate(replacement.screen);
    } else {
      setUri(url);
      const header = getWebViewHeader({ url, isLoading: loading });
      if (header) setHeader(header);
    }
  }

  return {
    handleNavigationStateChange,
    handleHistoryChange({ url }: { url?: string }) {
      // What a page of others claims about its address changes nothing.
      const { address = '' } = useWebViewStore.getState();
      setHeader(outsideHeader(address) ?? headerAfterHistoryChange(url));
    },
    setUri,
  };
}
