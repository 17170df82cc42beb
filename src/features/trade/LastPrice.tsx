/*
 * Shows a symbol's latest price, coloured by comparing it with the one before, which is kept in
 * state.
 */
import { useState } from 'react';
import { roundByTickOrContractSize } from '@/calculations/format/precision';
import { calcPriceMovement } from '@/calculations/order-book/recentTrades';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useTickerOpenCloseValues } from '@/data/api/tickers/tickerSelectors';
import { LegacyText } from '@/design-system/text/LegacyText';

/** The price of the last trade, in the colour of the way that it moved. */
export function LastPrice({ symbol = '' }: { symbol?: string }) {
  const { getProductIdBySymbol, getTickSize } = useProductsSelector();
  const { close: price } = useTickerOpenCloseValues(symbol);
  const [last, setLast] = useState(() => calcPriceMovement({ price }));
  // Setting state while rendering makes React render again at once, before the old colour is
  // painted. The comparison is what ends the loop.
  if (last.price !== price) setLast(calcPriceMovement({ price }, last));

  // Number turns 0, "0" and an empty string alike into 0, shown as a dash.
  if (Number(price) === 0) return <LegacyText variant="b2SemiBoldBold">-</LegacyText>;
  return (
    <LegacyText color={last.price_movement === 'up' ? 'success' : 'error'} variant="b2SemiBoldBold">
      {roundByTickOrContractSize(price, getTickSize(getProductIdBySymbol(symbol)))}
    </LegacyText>
  );
}
