/*
 * Lists the move options in the same option cards as `MarketOptions`, filtered and sorted from the
 * stores.
 */
import { useHomeMarketsStore } from '@app/api/home/homeMarketsStore';
import { useMoveOptionsMarketQuery } from '@app/bindings/queries';
import { PORTFOLIO_COINS } from '@app/config/constants/trading';
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { useHomeTableSortStore } from './homeTableSortStore';
import { MarketList } from './MarketList';
import { OptionItemCard } from './OptionItemCard';

export function MarketStraddle() {
  // The symbol is fixed to BTC here, so the one in the home store has no effect on this list; the
  // filter still has.
  const { data, isLoading } = useMoveOptionsMarketQuery({
    filterBy: useHomeMarketsStore((state) => state.selectedFilter),
    symbol: PORTFOLIO_COINS.BTC,
    pollApi: useIsFocused(),
    sortConfig: useHomeTableSortStore(),
  });
  return (
    <MarketList
      rows={data}
      isLoading={isLoading}
      Item={RenderMarketStraddleItem}
      testID="market-move-options"
    />
  );
}

const RenderMarketStraddleItem = memo(OptionItemCard);
