/*
 * Shows the options chain as a full screen with a maintenance strip above and the bottom bar
 * below. On focus it does the resetting that the markets screen does, and marks the options tab as
 * active in the markets store. It names itself MAIN_STACK.MARKETS to the strip and the bridge.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isIOS } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { MARKETS_TAB_INDEX, useMarketsStore } from '@/data/api/markets/marketsStore';
import { ShowOnFocused } from '@/design-system/rendering/ShowOnFocused';
import { navigatePage, useWebView } from '@/shell/bridge/mainWebView';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { HybridBottomNavigationTabs } from '@/shell/navigation/bottom-bar/HybridBottomNavigationTabs';
import { MaintenanceStrip } from '@/shell/status/maintenance-strip/MaintenanceStrip';
import { OptionsChainTab } from './options-chain/OptionsChainTab';

/** Stands for the markets screen as long as the options chain is the only one of its tabs. */
export function OptionsChainScreen() {
  const webView = useWebView();

  // Depends on the web view alone, so it runs once for each focus and not on each render.
  useFocusEffect(
    useCallback(() => {
      // No tab view here sets the index, so readers of the store would otherwise see whichever tab
      // was set last. `getState` writes it without subscribing this screen to the store.
      useMarketsStore.getState().setActiveMarketsTabIndex(MARKETS_TAB_INDEX.OPTIONS);
      webViewObjects.setIsFromNonHomeScreen(false, MAIN_STACK.MARKETS);
      webView.current?.clearHistory?.();
      navigatePage('/loader', webView);
    }, [webView]),
  );

  return (
    <View style={styles.screen}>
      <MaintenanceStrip screenName={MAIN_STACK.MARKETS} />
      {isIOS ? (
        <OptionsChainTab />
      ) : (
        <ShowOnFocused>
          <OptionsChainTab />
        </ShowOnFocused>
      )}
      <HybridBottomNavigationTabs />
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  screen: { backgroundColor: colors.main.bg.subSurface, flex: 1 },
}));
