/*
 * Stacks the controls above the home markets list: tabs, filter chips and column names. They talk
 * to the list through the stores, not through props. Search is offered here only to users who are
 * not logged in. The parent can measure the whole block by `onLayout`.
 */
import { memo } from 'react';
import { View, type ViewProps } from 'react-native';
import { useLateState } from '@/calculations/hooks/useLateState';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import { SearchNavigationBtn } from '@/features/markets/SearchNavigationBtn';
import { homeStyles } from '../homeStyles';
import { FilterChips } from './FilterChips';
import { MarketsOverviewTableHeaderWrapper } from './MarketsOverviewTableHeaderWrapper';
import { MarketTabs } from './MarketTabs';

/** Chooses what the list below shows. */
export const MarketsOverViewHeader = memo(function MarketsOverViewHeader({
  onLayout,
}: Pick<ViewProps, 'onLayout'>) {
  const { isAuthenticated } = useAuthToken();
  const { selectedContractType, selectedFilter } = useLateState(useHomeMarketsStore);
  // The contract type is the key of the chips, so each tab mounts them anew. `FilterChips` gives
  // its button group only a default index, and the same filter can sit elsewhere on another tab:
  // highest volume is first on options but comes after gainers on futures.
  return (
    <View onLayout={onLayout} style={homeStyles.sectionListHeader}>
      <View style={homeStyles.listHeader}>
        <MarketTabs />
        {!isAuthenticated && <SearchNavigationBtn source="home" style={homeStyles.searchIcon} />}
      </View>
      <FilterChips
        key={selectedContractType}
        tab={selectedContractType}
        selectedFilter={selectedFilter}
      />
      <MarketsOverviewTableHeaderWrapper
        selectedContractType={selectedContractType}
        selectedFilter={selectedFilter}
      />
    </View>
  );
});
MarketsOverViewHeader.displayName = 'MarketsOverViewHeader';
