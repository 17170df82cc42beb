import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { convertExponentialToDecimal, cropAfterDecimals } from '@/calculations/format/precision';
import { useTickerSpotPriceBySymbol } from '@/data/api/tickers/tickerSelectors';
import { typedMemo } from '../rendering/typedMemo';
import { LgB } from '../text/Text';
import { NO_PRICE } from './priceText';

interface SpotPriceTickerProps {
  assetSymbol?: string;
  textPrefix?: string;
  /** Cuts the price to two decimals, or hands it to `roundingMethod`. */
  truncatePrecision?: boolean;
  roundingMethod?: (price: string) => string;
  /** Shown while there is no price. */
  placeholder?: ReactElement;
  /** Draws the text in place of the component. */
  children?: (price: string) => ReactNode;
}

/** The spot price as the ticker of a contract tells it. */
export const SpotPriceTicker = typedMemo(function SpotPriceTicker({
  assetSymbol,
  textPrefix = '',
  truncatePrecision = true,
  roundingMethod,
  placeholder,
  children,
}: SpotPriceTickerProps) {
  const price = useTickerSpotPriceBySymbol(assetSymbol ?? '');
  if (price === 0 && isValidElement(placeholder)) return placeholder;

  function priceText() {
    if (price === 0) return NO_PRICE;
    const text = convertExponentialToDecimal(price);
    if (!truncatePrecision) return textPrefix + text;
    return textPrefix + (roundingMethod?.(text) ?? cropAfterDecimals(price, 2));
  }
  if (children) return children(priceText());
  return (
    <LgB color="main.text.primary" testID={`spot-price-ticker-${assetSymbol}`}>
      {priceText()}
    </LgB>
  );
});
