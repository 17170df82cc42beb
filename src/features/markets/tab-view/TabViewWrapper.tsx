/*
 * Ties the pages of the markets to the tab bar above them, with the active index in the markets
 * store as the shared truth. A swipe arrives in `handleIndexChange`, which updates the store and
 * then, a frame later, the tab history and analytics. Spot is the exception: by swipe or by press
 * it runs its own handler and the stored index stays as it is. A swipe to Spot also needs the
 * refused index, to bring the tab view back to the stored one.
 */
import { type ComponentType, useEffect, useMemo, useState } from 'react';
import { Platform, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { StyleSheet } from 'react-native-unistyles';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { MAIN_STACK, MARKETS_TABS_STACK } from '@/config/names/routeNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { tFunc } from '@/config/texts/i18n';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import {
  MARKETS_TAB_INDEX,
  marketsActiveMarketsTabIndexSelector,
  marketsTakesSwipesSelector,
  useMarketsStore,
} from '@/data/api/markets/marketsStore';
import { gutters } from '@/design-system/layout/gutters';
import { TabBar } from '@/design-system/tabs/TabBar';
import { AnalyticsTab } from '../analytics/AnalyticsTab';
import { FuturesTab } from '../futures/FuturesTab';
import { marketsStyles } from '../marketsStyles';
import { marketTabs } from '../marketTabs';
import { MoveOptionsTab } from '../move/MoveOptionsTab';
import { OptionsChainTab } from '../options-chain/OptionsChainTab';
import { SearchNavigationBtn } from '../SearchNavigationBtn';
import { WatchListTab } from '../watchlist/WatchListTab';
import { OVER_TAB_BAR, TabBarEdge } from './TabBarEdge';
import { addToTabHistory } from './tabHistory';
import { useSpotTab } from './useSpotTab';

const ROUTES = marketTabs(tFunc);

/** Spot is no tab with a content: it leads to the web application. */
const SCENES: Readonly<Record<string, ComponentType | undefined>> = {
  [MARKETS_TABS_STACK.WATCHLIST]: WatchListTab,
  [MARKETS_TABS_STACK.FUTURES]: FuturesTab,
  [MARKETS_TABS_STACK.OPTIONS]: OptionsChainTab,
  [MARKETS_TABS_STACK.MOVE]: MoveOptionsTab,
  [MARKETS_TABS_STACK.ANALYTICS]: AnalyticsTab,
};

/** What analytics call the tabs, in their order. */
const TRACKED_NAMES = [
  'watchList',
  'futures',
  'options_chain',
  'spot',
  'move',
  'options_analytics',
];

/** The tabs and what they show, one of which the user sees. */
export function TabViewWrapper() {
  const activeIndex = useMarketsStore(marketsActiveMarketsTabIndexSelector);
  const takesSwipes = useMarketsStore(marketsTakesSwipesSelector);
  const handleSpotTabClick = useLatestCallback(useSpotTab());
  const trackTab = useTrackTab();
  const [refusedIndex, refuseIndex] = useRefusedIndex();
  // The last tab has nothing after it to fade into, so the edge goes and the bar gets a wider
  // margin.
  const isLastTab = activeIndex === MARKETS_TAB_INDEX.ANALYTICS;

  const handleIndexChange = useLatestCallback((index: number) => {
    if (index === MARKETS_TAB_INDEX.SPOT) {
      handleSpotTabClick();
      // The tab view has already moved to Spot by itself, while the store still has the old index.
      // Passing that index again would be no change, hence the detour.
      refuseIndex(index);
      return;
    }
    // The store comes first so that the new tab shows without delay; history and analytics can
    // wait for the next frame.
    useMarketsStore.getState().setActiveMarketsTabIndex(index);
    requestAnimationFrame(() => {
      addToTabHistory(index);
      trackTab(index);
    });
  });
  // True tells the tab bar that the press has been dealt with here; false leaves it to the bar's
  // usual handling.
  const handleTabPress = useLatestCallback((routeKey: string) => {
    if (routeKey !== MARKETS_TABS_STACK.SPOT) return false;
    handleSpotTabClick();
    return true;
  });
  // The bar gets the stored index, never the refused one, so Spot is not marked as active during
  // the frame in between.
  const tabBarState = useMemo(() => ({ index: activeIndex, routes: ROUTES }), [activeIndex]);

  return (
    <View style={styles.tabs}>
      <TabView
        initialLayout={INITIAL_LAYOUT}
        lazy
        lazyPreloadDistance={2}
        navigationState={{ index: refusedIndex ?? activeIndex, routes: ROUTES }}
        onIndexChange={handleIndexChange}
        renderScene={renderScene}
        renderTabBar={(props) => (
          <TabBar
            {...props}
            activeIndex={activeIndex}
            indicatorStyle={!isLastTab && gutters.xs3LMargin}
            navigationState={tabBarState}
            newTabIndicatorKeys={NEW_TABS}
            onCustomTabPress={handleTabPress}
            scrollEnabled
            tabContainerStyle={isLastTab ? styles.lastTabBar : [styles.tabBar, gutters.xs3LMargin]}
          />
        )}
        style={[marketsStyles.tabViewScene, UNSCROLLED]}
        swipeEnabled={takesSwipes}
      />
      {!isLastTab && <TabBarEdge />}
      <SearchNavigationBtn source="markets" iconStyle={ICON} style={styles.search} />
    </View>
  );
}

function renderScene({ route }: { route: { key: string } }) {
  // Spot has no entry in `SCENES`, so its page stays blank.
  const Scene = SCENES[route.key];
  return Scene ? <Scene /> : null;
}

/**
 * A tab that a swipe has reached but that is not to be shown. For one frame the tab view is told that
 * it is there, because it only goes where it believes not to be.
 */
function useRefusedIndex() {
  // For a swipe from index 2 to Spot at 3, the tab view is given 3 for one frame and then 2 again.
  // Going back to undefined also lets a second swipe to Spot count as a change.
  const [index, setIndex] = useState<number>();
  useEffect(() => {
    if (index === undefined) return;
    const frame = requestAnimationFrame(() => setIndex(undefined));
    // Drops the pending frame on unmount or when the index changes first.
    return () => cancelAnimationFrame(frame);
  }, [index]);
  return [index, setIndex] as const;
}

function useTrackTab() {
  const trackMove = useTrackMixPanelEvent(MixPanelEventNames.MOVE_HEADER_CLICKED);
  const trackOther = useTrackMixPanelEvent(MixPanelEventNames.TAB_HEADER_CLICKED);
  return (index: number) => {
    // Read at the time of the call, not subscribed to. Tab changes while another screen is the
    // active one are not reported.
    if (useDeviceDetailsStore.getState().activeScreen !== MAIN_STACK.MARKETS) return;
    const track = index === MARKETS_TAB_INDEX.MOVE ? trackMove : trackOther;
    // The name is found by position, so `TRACKED_NAMES` must keep the order of the tabs.
    track({ source: 'markets', tab_name: TRACKED_NAMES[index] });
  };
}

const INITIAL_LAYOUT = { width: SCREEN_WIDTH - scaleSize(16) };
/** A browser would otherwise scroll to the tabs that wait at the side. */
const UNSCROLLED = Platform.select({ web: { overflow: 'clip' } as object });
const NEW_TABS = [MARKETS_TABS_STACK.SPOT];
const ICON = { top: 3 };

const styles = StyleSheet.create(({ colors }, { isLandscape }) => ({
  // A browser would take sideways drags as its own "back".
  tabs: { flex: 1, touchAction: 'pan-y' } as object,
  tabBar: { marginRight: scaleSize(35) },
  lastTabBar: { marginRight: scaleSize(50) },
  search: {
    ...OVER_TAB_BAR,
    backgroundColor: colors.main.bg.subSurface,
    right: isLandscape ? scaleSize(40) : 0,
    zIndex: 100,
  },
}));
