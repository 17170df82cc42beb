/*
 * Lists options for the filter and symbol in the home store, in the order of the sort store.
 */
import { useHomeMarketsStore } from '@app/api/home/homeMarketsStore';
import { useOptionsMarketQuery } from '@app/bindings/queries';
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { useHomeTableSortStore } from './homeTableSortStore';
import { MarketList } from './MarketList';
import { OptionItemCard } from './OptionItemCard';

export function MarketOptions() {
  // The symbol comes from the store, which lets one component serve several tabs. Polling is asked
  // for only while the screen has focus.
  const { data, isLoading } = useOptionsMarketQuery({
    filterBy: useHomeMarketsStore((state) => state.selectedFilter),
    symbol: useHomeMarketsStore((state) => state.symbol),
    pollApi: useIsFocused(),
    sortConfig: useHomeTableSortStore(),
  });
  return (
    <MarketList
      rows={data}
      isLoading={isLoading}
      Item={RenderMarketOptionsItem}
      testID="market-options"
    />
  );
}

const RenderMarketOptionsItem = memo(OptionItemCard);
