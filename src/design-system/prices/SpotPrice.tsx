/*
 * Follows the spot price of one index and hands its text to `children` when given, else draws it
 * in a label.
 */
import type { ReactNode } from 'react';
import type { Numeric } from '@/calculations/numeric';
import { useSpotPrice } from '@/data/socket/spot-price/spotPriceStore';
import { typedMemo } from '../rendering/typedMemo';
import { LgB, type TextProps } from '../text/Text';
import { getSpotPriceDisplayValue } from './priceText';

interface SpotPriceProps {
  /** Of an index. */
  spotSymbol?: string;
  /** Sets the decimals. */
  tickSize?: Numeric;
  textPrefix?: string;
  /**
   * Spread last, so they can replace the colour and the `testID`.
   */
  textProps?: TextProps;
  /** Draws the text in place of the component. */
  children?: (price: string) => ReactNode;
}

export const SpotPrice = typedMemo(function SpotPrice({
  spotSymbol = '',
  tickSize,
  textPrefix,
  textProps,
  children,
}: SpotPriceProps) {
  // The tick size gives the number of decimals, not the step: with 0.5 a price of 9.87 becomes
  // 9.9.
  const price = getSpotPriceDisplayValue(useSpotPrice(spotSymbol), tickSize, textPrefix);
  if (children) return children(price);
  return (
    <LgB color="main.text.primary" testID={`spot-price-${spotSymbol}`} {...textProps}>
      {price}
    </LgB>
  );
});
