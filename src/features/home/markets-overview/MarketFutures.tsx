/*
 * Fetches the futures for the chosen filter and sorting, polls only while the screen is focused,
 * and leaves drawing to `MarketList`. The underlying in `MarketsChoice` is not used here.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { useFuturesMarketQuery } from '@/data/api/markets/marketQueries';
import { MarketItemCard } from './MarketItemCard';
import { MarketList, type MarketsChoice } from './MarketList';

export function MarketFutures({ filterBy, sortConfig }: MarketsChoice) {
  const { data, isFetched } = useFuturesMarketQuery({
    filterBy,
    pollApi: useIsFocused(),
    sortConfig,
  });
  return (
    <MarketList
      rows={data}
      isFetched={isFetched}
      Item={RenderFuturesMarketItem}
      testID="market-futures"
    />
  );
}

/**
 * Made once at module level: a `memo` inside the component would be a new type on each render and
 * remount the rows.
 */
const RenderFuturesMarketItem = memo(MarketItemCard);
