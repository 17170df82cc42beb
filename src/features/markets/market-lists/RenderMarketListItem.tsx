/*
 * Turns a list item into the texts, colours and handlers of a `ContractCard`. It is memoised, so a
 * row renders again only when its item, its star or one of the two handlers changes; the parent
 * should therefore pass handlers that keep their identity.
 */
import { memo, useCallback } from 'react';
import { isCallOrPutOption } from '@/calculations/products/instruments';
import { isNaNum } from '@/config/values/valueTests';
import { getTradingStatusText } from '@/config/web-app/tradingLabels';
import { ContractCard } from '../ContractCard';
import type { AnyMarketListItem, MarketListItem } from './marketListItems';

interface MarketListItemProps {
  /**
   * Lists of futures carry no `expiry` or `oi`, hence the partial type; the card reads the two for
   * calls and puts only.
   */
  item: MarketListItem & Partial<AnyMarketListItem>;
  isFavorite: boolean;
  gotoTradesTab: (symbol: string, underlying: string | undefined, contractType: string) => void;
  handleFavorite: (productId: number, symbol: string, contractType: string) => void;
}

/** A contract in a list of the markets screen. */
export const RenderMarketListItem = memo(function RenderMarketListItem({
  item,
  isFavorite,
  gotoTradesTab,
  handleFavorite,
}: MarketListItemProps) {
  const { productId, rawSymbol, underlyingSymbol, contractType, price } = item;
  // `Number(null)` is 0 and would pass for a price that has not moved. NaN keeps the unknown apart
  // and is shown as a dash.
  const change = item.dailyPriceChange === null ? Number.NaN : Number(item.dailyPriceChange);
  // Comparisons with NaN are false, so an unknown change counts as not negative.
  const isNegative = change < 0;

  // Hands over the raw symbol. A card may read C-BTC-96000 while the contract is
  // C-BTC-96000-080127, and the short form has lost the expiry.
  const open = useCallback(
    () => gotoTradesTab(rawSymbol, underlyingSymbol, contractType),
    [gotoTradesTab, rawSymbol, underlyingSymbol, contractType],
  );
  const toggleFavorite = useCallback(
    () => handleFavorite(productId, rawSymbol, contractType),
    [handleFavorite, productId, rawSymbol, contractType],
  );

  return (
    <ContractCard
      leftColumn={{
        title: item.symbol,
        description: isCallOrPutOption(contractType)
          ? `${item.expiry} • ${item.oi}`
          : item.description,
        showFavorite: true,
        onPressFavorite: toggleFavorite,
      }}
      centerColumn={{ title: isNaNum(price) ? '-' : `$${price}`, description: String(item.volume) }}
      rightColumn={{
        value: Number.isNaN(change) ? '-' : change,
        isNegative,
        badgeColor: isNegative ? 'negative' : 'positive',
        showPercentage: true,
      }}
      onPress={open}
      isFavorite={isFavorite}
      showNewTag={item.isNewProduct}
      leverage={item.leverage}
      tradingDisruptionDetails={getTradingStatusText(item.tradingStatus)}
    />
  );
});
