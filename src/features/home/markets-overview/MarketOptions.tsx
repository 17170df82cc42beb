/*
 * Fetches options for the chosen filter, underlying and sorting, polling only while the screen is
 * focused, and draws them through `MarketList`. `HomeContent` uses it for several tabs, which
 * differ here only in the choice passed in.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { useOptionsMarketQuery } from '@/data/api/markets/marketQueries';
import { MarketList, type MarketsChoice } from './MarketList';
import { OptionItemCard } from './OptionItemCard';

export function MarketOptions(choice: MarketsChoice) {
  const { data, isFetched } = useOptionsMarketQuery({ ...choice, pollApi: useIsFocused() });
  return (
    <MarketList
      rows={data}
      isFetched={isFetched}
      Item={RenderMarketOptionsItem}
      testID="market-options"
    />
  );
}

const RenderMarketOptionsItem = memo(OptionItemCard);
