/*
 * Hosts the web application's options analytics page in a web view of its own. The view is mounted
 * while the markets are in front and frozen while another of their tabs is active. A loader covers
 * the page until its first load ends. The theme is sent to the page as a message, through a
 * function that both the load handler and an effect call.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isDevMode } from '@/config/environment/appConstants';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { routes } from '@/config/web-app/routes';
import {
  MARKETS_TAB_INDEX,
  marketsActiveMarketsTabIndexSelector,
  useMarketsStore,
} from '@/data/api/markets/marketsStore';
import { Freeze } from '@/design-system/rendering/Freeze';
import { Loader } from '@/design-system/rendering/Loader';
import { useIsDark } from '@/design-system/theme/useIsDark';
import { WebView } from '@/platform/web-view';
import type { WebViewHandle } from '@/platform/web-view/contract';
import { sendToPage } from '@/shell/bridge/mainWebView';
import { originWhitelist } from '@/shell/bridge/pageScripts/injectedScripts';
import { marketsStyles } from '../marketsStyles';
import { useAreMarketsInFront } from '../useAreMarketsInFront';
import { beforeAnalyticsPage, hidePageBars } from './analyticsPageScripts';

/** The web application's analysis of options, in a web view that exists only while it can be seen. */
export function AnalyticsTab() {
  const isMarketsActive = useAreMarketsInFront();
  // Decides only whether the page is frozen; whether it exists at all hangs on `isMarketsActive`.
  // Switching tabs within the markets therefore keeps the web view mounted.
  const isActiveTab =
    useMarketsStore(marketsActiveMarketsTabIndexSelector) === MARKETS_TAB_INDEX.ANALYTICS;
  const [isLoading, setIsLoading] = useState(true);
  // Null while the web view is not mounted, so whatever uses it has to allow for that.
  const webView = useRef<WebViewHandle>(null);
  const sendTheme = usePageTheme(webView, isActiveTab);

  // The effect in `usePageTheme` may have sent the theme before the page could listen, so it is
  // sent once more after loading.
  function handleLoadEnd() {
    setIsLoading(false);
    sendTheme();
  }

  return (
    <View style={[marketsStyles.container, styles.tab]} testID="analytics-page">
      {isMarketsActive && (
        <Freeze isFrozen={!isActiveTab} placeholder={<Loader />}>
          <WebView
            ref={webView}
            address={routes.optionsAnalyticsDashboard.default}
            allowedAddresses={originWhitelist}
            isInspectable={isDevMode}
            onLoadEnd={handleLoadEnd}
            scriptAfterLoad={hidePageBars}
            scriptBeforeContent={beforeAnalyticsPage}
            style={marketsStyles.webViewContainer}
          />
          {isLoading && (
            <View style={styles.loader}>
              <Loader />
            </View>
          )}
        </Freeze>
      )}
    </View>
  );
}

/** The page has the theme of the client: when it has loaded, when it is shown again, and on a change. */
function usePageTheme(webView: React.RefObject<WebViewHandle | null>, isActiveTab: boolean) {
  const isDark = useIsDark();
  const isFocused = useIsFocused();
  // Gets a new identity when the theme changes, and that is what makes the effect below send it
  // again.
  const sendTheme = useCallback(() => {
    // These names are part of the message to the page and have to stay as the page knows them.
    const theme = isDark ? 'indian_dark' : 'indian_light';
    sendToPage(SEND_MESSAGE_TYPE.NATIVE_THEME_SET, { theme }, webView);
  }, [isDark, webView]);
  useEffect(() => {
    // A hidden page gets no messages; a theme changed meanwhile reaches it when the screen has
    // focus and the tab is active again.
    if (isFocused && isActiveTab) sendTheme();
  }, [isFocused, isActiveTab, sendTheme]);
  return sendTheme;
}

const styles = StyleSheet.create(({ colors }) => ({
  tab: { flex: 1, overflow: 'hidden' },
  loader: {
    backgroundColor: colors.main.bg.surface,
    inset: 0,
    justifyContent: 'center',
    position: 'absolute',
  },
}));
