import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useLeaveWithLogin } from '@/features/auth/useLeaveWithLogin';
import { KeyboardScrollView } from '@/platform/keyboard';
import { WebView } from '@/platform/web-view';
import type { NavigationReport, WebViewHandle } from '@/platform/web-view/contract';
import { injectedJavaScript, originWhitelist } from '@/shell/bridge/pageScripts/injectedScripts';
import { linkedWebAppPath } from '@/shell/bridge/webAppOrigin';
import { useWebViewStore, type WebViewHeader } from '@/shell/bridge/webViewStore';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { useBackHandler } from '@/shell/navigation/useBackHandler';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import {
  getWebViewHeader,
  outsideHeader,
} from '@/shell/navigation/web-view-header/webViewHeaderRules';
import { assistantAddress } from './assistantAddress';
import { LandingPageWebViewHeaderWrapper } from './WebViewHeaderWrapper';

/** A page around the web application or elsewhere: the blog, the support, an offer. */
export function LandingPageWebView() {
  const { params } = useRoute();
  const { url, isAssistant } = params as { url: string; isAssistant?: boolean };
  const [address] = useState(() => (isAssistant && assistantAddress()) || url);
  const isPersonal = address !== url;
  const { webView, goBack, close, handlers } = useLandingPage(url);

  return (
    <View style={styles.screen}>
      {isPersonal && <LeaveWithLogin />}
      <KeyboardScrollView isPage contentContainerStyle={styles.page}>
        <LandingPageWebViewHeaderWrapper handleBackPress={goBack} handleClose={close} />
        <WebView
          ref={webView}
          address={address}
          scriptBeforeContent={injectedJavaScript}
          scriptAfterLoad={injectedJavaScript}
          allowedAddresses={originWhitelist}
          isBuiltIn={isAssistant}
          testID="landing-page-web-view"
          {...handlers}
        />
      </KeyboardScrollView>
    </View>
  );
}

function LeaveWithLogin() {
  useLeaveWithLogin();
  return null;
}

function useLandingPage(url: string) {
  const navigation = useNavigation();
  const { customNavigate } = useCustomNavigation();
  const { setLandingPageHeader, clearLandingPageHeader } = useWebViewStore(
    ({ actions }) => actions,
  );
  const webView = useRef<WebViewHandle>(null);
  const isLoading = useRef(true);
  const canGoBack = useRef(false);
  /** By where the screen began. It comes back with the exchange's own pages. */
  const ownHeader = useRef<WebViewHeader>(undefined);
  const lastHeader = useRef<WebViewHeader>(undefined);
  /** A load is reported at its start and again at its end, but may lead away only once. */
  const lastAddress = useRef('');

  useEffect(() => clearLandingPageHeader, [clearLandingPageHeader]);
  // Another page of this kind that lay over this one has taken the header along.
  useFocusEffect(
    useCallback(() => {
      if (lastHeader.current) setLandingPageHeader(lastHeader.current);
    }, [setLandingPageHeader]),
  );
  useBackHandler(
    useCallback(() => {
      if (!canGoBack.current) return false;
      webView.current?.goBack();
      return true;
    }, []),
  );

  function showHeader(header: WebViewHeader) {
    lastHeader.current = header;
    if (navigation.isFocused()) setLandingPageHeader(header);
  }

  function close() {
    if (navigation.canGoBack()) navigation.goBack();
    else navigationRef.resetRoot(MAIN_TABS);
  }

  return {
    webView,
    close,
    goBack() {
      if (canGoBack.current) webView.current?.goBack();
      else close();
    },
    handlers: {
      onNavigation(report: NavigationReport) {
        ownHeader.current =
          getWebViewHeader({ url, isLoading: isLoading.current }) || ownHeader.current;
        const header = outsideHeader(report.url) ?? ownHeader.current;
        if (header) showHeader(header);
        canGoBack.current = report.canGoBack;
        if (report.url === lastAddress.current) return;
        lastAddress.current = report.url;
        if (linkedWebAppPath(report.url) !== undefined) {
          customNavigate({ route: report.url, isFromLandingPage: true });
        }
      },
      onLoadEnd() {
        isLoading.current = false;
      },
    },
  };
}

const MAIN_TABS = {
  index: 0,
  routes: [
    {
      name: MAIN_STACK.MAIN,
      state: { routes: [{ name: MAIN_STACK.WEBVIEW }, { name: MAIN_STACK.HOME }] },
    },
  ],
};

const styles = StyleSheet.create(({ colors: { main } }) => ({
  screen: { flex: 1, backgroundColor: main.bg.surface },
  page: { flexGrow: 1 },
}));
