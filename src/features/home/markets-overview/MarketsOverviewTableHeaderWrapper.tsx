/*
 * Shows the column names above the list and lets the user sort by them. It chooses between two
 * headers by tab and filter, and gives either the same sort state and handler. A press updates the
 * home sort store, from which `HomeContent` passes the sorting on to the query, and is then
 * reported.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { HOME_MARKETS_SORT_OPTIONS, type HomeMarketsTab } from '@/data/api/home/homeMarketTabs';
import type { MarketsSortKey } from '@/data/api/markets/marketSortKeys';
import { CommonTableHeader } from '@/features/markets/CommonTableHeader';
import { OptionsTableHeader } from '@/features/markets/OptionsTableHeader';
import { homeStyles } from '../homeStyles';
import { useHomeTableSortStore } from './homeTableSortStore';
import { eventPropertiesOf } from './tabEvents';

interface TableHeaderProps {
  selectedContractType: HomeMarketsTab;
  selectedFilter: string;
}

/**
 * Tabs that take the options header whatever the filter. Spreads are not among them and get the
 * common one.
 */
const OPTION_TABS: ReadonlySet<HomeMarketsTab> = new Set([
  'btc-options',
  'eth-options',
  'move-options',
]);

/** The names of the columns, by which the list can be sorted. */
export function MarketsOverviewTableHeaderWrapper({
  selectedContractType,
  selectedFilter,
}: TableHeaderProps) {
  const { activeSortKey, sortDirection, actions } = useHomeTableSortStore();
  const track = useTrackMixPanelEvent(MixPanelEventNames.COLUMN_SORT_CLICKED);

  // The store works out the new direction from the key alone. The event names the column and the
  // filter in force, but not the direction.
  const handleSortDirection = useCallback(
    (key: MarketsSortKey) => {
      const { component, product } = eventPropertiesOf(selectedContractType);
      actions.handleSortDirection(key);
      track({ column_name: key, component, product, sort_by: selectedFilter });
    },
    [actions, track, selectedContractType, selectedFilter],
  );

  // On futures the header follows the ranking: by highest open interest it is the options header,
  // by highest volume the common one. Swapping headers loses no sorting, since that lives in the
  // store.
  const tellsOpenInterest =
    OPTION_TABS.has(selectedContractType) ||
    (selectedContractType === 'futures' && selectedFilter === HOME_MARKETS_SORT_OPTIONS.HIGHEST_OI);
  const Header = tellsOpenInterest ? OptionsTableHeader : CommonTableHeader;
  return (
    <View style={[homeStyles.sidePadding, homeStyles.columnNames]}>
      <Header
        activeSortKey={activeSortKey}
        sortDirection={sortDirection}
        handleSortDirection={handleSortDirection}
      />
    </View>
  );
}
