/*
 * Draws the tabs, filter chips and table header above the home market list, and handles the change
 * from one tab to another. The selected tab and filter are read from the home markets store, and
 * the sort order of the table sits in a second store. A press on a tab writes to both stores and
 * then reports itself with the sort order that goes with the new tab. The chips are keyed by the
 * tab, so a change of tab mounts them afresh.
 */
import { useHomeMarketsStore } from '@app/api/home/homeMarketsStore';
import {
  BTN_TABS,
  HOME_MARKETS_SORT_OPTIONS,
  type HomeMarketsTab,
} from '@app/api/home/homeMarketTabs';
import { useAuthToken, useTrackMixPanelEvent } from '@app/bindings/hooks';
import { MixPanelEventNames } from '@app/config/constants/eventNames';
import { gutters } from '@app/design-system/layout/gutters';
import { TabBarItem } from '@app/design-system/tabs/TabBarItem';
import { SearchNavigationBtn } from '@app/markets/SearchNavigationBtn';
import { memo } from 'react';
import { ScrollView, View, type ViewProps } from 'react-native';
import { homeStyles } from '../homeStyles';
import { FilterChips } from './FilterChips';
import { useHomeTableSortStore } from './homeTableSortStore';
import { MarketsOverviewTableHeaderWrapper } from './MarketsOverviewTableHeaderWrapper';
import { eventPropertiesOf } from './tabEvents';

const { HIGHEST_VOLUME, NEW, TOP_GAINERS } = HOME_MARKETS_SORT_OPTIONS;
/**
 * Filters that count as lost when the user moves to a tab other than futures. The wider string
 * type lets includes take whatever filter is selected.
 */
const FILTERS_OF_FUTURES: readonly string[] = [NEW, TOP_GAINERS];

/** Chooses what the list below shows. */
export const MarketsOverViewHeader = memo(function MarketsOverViewHeader({
  onLayout,
}: Pick<ViewProps, 'onLayout'>) {
  const { isAuthenticated } = useAuthToken();
  const selectedTab = useHomeMarketsStore((state) => state.selectedContractType);
  const selectedFilter = useHomeMarketsStore((state) => state.selectedFilter);
  const setSelectedTab = useHomeMarketsStore((state) => state.setSelectedContractType);
  const { resetHomeTableSort } = useHomeTableSortStore((state) => state.actions);
  const track = useTrackMixPanelEvent(MixPanelEventNames.PRODUCT_TAB_CLICKED);

  // A press on the tab that is already active runs all of this too, so the sort order is reset and
  // the event is sent again.
  function handleTabPress(tab: HomeMarketsTab) {
    // Uses the filter of the last render, read before the stores change. With TOP_GAINERS
    // selected, a press on another tab than futures reports HIGHEST_VOLUME, while a press on
    // futures reports TOP_GAINERS itself.
    const isLost = tab !== 'futures' && FILTERS_OF_FUTURES.includes(selectedFilter);
    const properties = eventPropertiesOf(tab);
    setSelectedTab(tab);
    resetHomeTableSort();
    track({
      ...properties,
      sort_by: isLost ? HIGHEST_VOLUME : selectedFilter,
      tab: properties.product,
    });
  }

  return (
    <View onLayout={onLayout} style={homeStyles.sectionListHeader}>
      <View style={homeStyles.listHeader}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={gutters.sm2HPadding}>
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
        </ScrollView>
        {!isAuthenticated && <SearchNavigationBtn source="home" style={homeStyles.searchIcon} />}
      </View>
      <FilterChips key={selectedTab} tab={selectedTab} selectedFilter={selectedFilter} />
      <MarketsOverviewTableHeaderWrapper
        selectedContractType={selectedTab}
        selectedFilter={selectedFilter}
      />
    </View>
  );
});
MarketsOverViewHeader.displayName = 'MarketsOverViewHeader';
