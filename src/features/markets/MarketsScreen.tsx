/*
 * Lays out the markets screen: handlers for back and app state, a maintenance strip, the tabs, a
 * standstill notice and the bottom bar. Each time the screen gains focus it also resets the shared
 * web view, and on leaving it dismisses the toasts. The bottom bar stands outside the error
 * boundary, so an error while rendering the tabs does not take the navigation away.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isIOS } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { VantuErrorBoundary } from '@/design-system/errors/VantuErrorBoundary';
import { ShowOnFocused } from '@/design-system/rendering/ShowOnFocused';
import { toastCards } from '@/design-system/toasts/useToast';
import { navigatePage, useWebView } from '@/shell/bridge/mainWebView';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { HybridBottomNavigationTabs } from '@/shell/navigation/bottom-bar/HybridBottomNavigationTabs';
import { MaintenanceStrip } from '@/shell/status/maintenance-strip/MaintenanceStrip';
import { StandstillNotice } from '@/shell/status/standstill/StandstillNotice';
import { MarketsAppStateHandler } from './tab-view/MarketsAppStateHandler';
import { MarketsBackHandler } from './tab-view/MarketsBackHandler';
import { TabViewWrapper } from './tab-view/TabViewWrapper';

/** All contracts of the exchange, by their kinds. */
export function MarketTabs() {
  const webView = useWebView();

  // The callback is memoised because `useFocusEffect` runs again whenever it gets a new function;
  // an inline one would send the web view to the loader on every render.
  useFocusEffect(
    useCallback(() => {
      webViewObjects.setIsFromNonHomeScreen(false, MAIN_STACK.MARKETS);
      // Both steps are optional: there may be no web view at the moment, or its handle may have no
      // such method.
      webView.current?.clearHistory?.();
      navigatePage('/loader', webView);
      // Runs when the screen loses focus and also when it unmounts.
      return () => toastCards.dismiss();
    }, [webView]),
  );

  return (
    <>
      <MarketsBackHandler />
      <MarketsAppStateHandler />
      <View style={styles.screen}>
        <VantuErrorBoundary>
          <MaintenanceStrip screenName={MAIN_STACK.MARKETS} />
          {isIOS ? (
            <TabViewWrapper />
          ) : (
            <ShowOnFocused>
              <TabViewWrapper />
            </ShowOnFocused>
          )}
          <StandstillNotice />
        </VantuErrorBoundary>
        <HybridBottomNavigationTabs />
      </View>
    </>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  screen: { backgroundColor: colors.main.bg.subSurface, flex: 1 },
}));
