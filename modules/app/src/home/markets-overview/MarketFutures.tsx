/*
 * Lists the futures markets by the filter and sort order held in the stores, and asks for polling
 * only while the screen is in focus.
 */
import { useHomeMarketsStore } from '@app/api/home/homeMarketsStore';
import { useFuturesMarketQuery } from '@app/bindings/queries';
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { useHomeTableSortStore } from './homeTableSortStore';
import { MarketItemCard } from './MarketItemCard';
import { MarketList } from './MarketList';

export function MarketFutures() {
  const { data, isLoading } = useFuturesMarketQuery({
    filterBy: useHomeMarketsStore((state) => state.selectedFilter),
    pollApi: useIsFocused(),
    sortConfig: useHomeTableSortStore(),
  });
  return (
    <MarketList
      rows={data}
      isLoading={isLoading}
      Item={RenderFuturesMarketItem}
      testID="market-futures"
    />
  );
}

/**
 * Wrapped once, outside the render: a new component each time would mount every row afresh.
 */
const RenderFuturesMarketItem = memo(MarketItemCard);
