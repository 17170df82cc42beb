/*
 * Follows the last traded price of one symbol and writes it with the decimals of the tick size.
 * The finished text goes to `children` when given, else into a label.
 */
import type { ReactNode } from 'react';
import type { Numeric } from '@/calculations/numeric';
import { useLastTradedPrice } from '@/data/socket/last-traded-price/lastTradedPriceStore';
import { typedMemo } from '../rendering/typedMemo';
import { LgB, type TextProps } from '../text/Text';
import { getLastTradedPriceDisplayValue } from './priceText';

interface LastTradedPriceFromSocketProps {
  symbol?: string;
  /** Sets the decimals. */
  tickSize?: Numeric;
  /**
   * Goes before a real price only; a missing one stays a bare "-".
   */
  textPrefix?: string;
  /**
   * Spread last, so they can replace the colour and the `testID`.
   */
  textProps?: TextProps;
  /** Draws the text in place of the component. */
  children?: (price: string) => ReactNode;
}

export const LastTradedPriceFromSocket = typedMemo(function LastTradedPriceFromSocket({
  symbol = '',
  tickSize,
  textPrefix,
  textProps,
  children,
}: LastTradedPriceFromSocketProps) {
  const price = getLastTradedPriceDisplayValue(useLastTradedPrice(symbol), tickSize, textPrefix);
  if (children) return children(price);
  return (
    <LgB color="main.text.primary" testID={`last-traded-price-socket-${symbol}`} {...textProps}>
      {price}
    </LgB>
  );
});
