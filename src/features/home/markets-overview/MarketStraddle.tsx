/*
 * Fetches the move options and draws them through `MarketList` with the same card as other
 * options. Polling stops while another screen has the focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo } from 'react';
import { PORTFOLIO_COINS } from '@/config/constants/trading';
import { useMoveOptionsMarketQuery } from '@/data/api/markets/marketQueries';
import { MarketList, type MarketsChoice } from './MarketList';
import { OptionItemCard } from './OptionItemCard';

/**
 * The `symbol` of the choice is left out on purpose of the query: BTC is fixed, so an ETH left
 * over from another tab has no effect.
 */
export function MarketStraddle({ filterBy, sortConfig }: MarketsChoice) {
  const { data, isFetched } = useMoveOptionsMarketQuery({
    filterBy,
    symbol: PORTFOLIO_COINS.BTC,
    pollApi: useIsFocused(),
    sortConfig,
  });
  return (
    <MarketList
      rows={data}
      isFetched={isFetched}
      Item={RenderMarketStraddleItem}
      testID="market-move-options"
    />
  );
}

const RenderMarketStraddleItem = memo(OptionItemCard);
