/*
 * Row of tabs that switches the kind of contract on the home screen. A tap writes the tab to the
 * home markets store, clears the sorting by column and reports the event. The marked tab is read
 * straight from that store, whereas the list and the chips get their values through
 * `useLateState`.
 */
import { ScrollView, View } from 'react-native';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import {
  BTN_TABS,
  HOME_MARKETS_SORT_OPTIONS,
  type HomeMarketsTab,
} from '@/data/api/home/homeMarketTabs';
import { gutters } from '@/design-system/layout/gutters';
import { TabBarItem } from '@/design-system/tabs/TabBarItem';
import { homeStyles } from '../homeStyles';
import { useHomeTableSortStore } from './homeTableSortStore';
import { eventPropertiesOf } from './tabEvents';

const { HIGHEST_VOLUME, NEW, TOP_GAINERS } = HOME_MARKETS_SORT_OPTIONS;
/**
 * Rankings that have a chip on the futures tab only, matching the `isFutures` conditions in
 * `FilterChips`. The two places have to change together.
 */
const FILTERS_OF_FUTURES: readonly string[] = [NEW, TOP_GAINERS];

/** The kinds of contracts. A tap marks its tab before the rest of the screen follows. */
export function MarketTabs() {
  const selectedTab = useHomeMarketsStore((state) => state.selectedContractType);
  const track = useTrackMixPanelEvent(MixPanelEventNames.PRODUCT_TAB_CLICKED);

  function handleTabPress(tab: HomeMarketsTab) {
    // Read at the tap, and before the tab is set, so `selectedFilter` is the one the user was
    // leaving. Reading it here also spares the tabs a render whenever the filter changes.
    const { selectedFilter, setSelectedContractType } = useHomeMarketsStore.getState();
    // Leaving futures with gainers chosen, for BTC options say, is reported as sorted by highest
    // volume, as that tab has no chip for gainers. Highest open interest exists on both and is
    // reported unchanged.
    const isLost = tab !== 'futures' && FILTERS_OF_FUTURES.includes(selectedFilter);
    const properties = eventPropertiesOf(tab);
    setSelectedContractType(tab);
    useHomeTableSortStore.getState().actions.resetHomeTableSort();
    track({
      ...properties,
      sort_by: isLost ? HIGHEST_VOLUME : selectedFilter,
      tab: properties.product,
    });
  }

  return (
    <ScrollView
      // Android cannot scroll to the end of the tabs past a padding of the scroll view itself.
      contentContainerStyle={homeStyles.sidePadding}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      <View accessibilityRole="tablist" style={{ flexDirection: 'row' }}>
        {BTN_TABS.map(({ id, title, testID }) => (
          <TabBarItem
            key={id}
            title={title}
            isActive={id === selectedTab}
            onPress={() => handleTabPress(id)}
            style={gutters.sm1VPadding}
            testID={testID}
          />
        ))}
      </View>
    </ScrollView>
  );
}
