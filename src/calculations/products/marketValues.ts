import { CURRENCY_SYMBOL } from '@/config/constants/trading';
import { numberPrettified } from '../format/numberFormat';
import { getChange, getPercentChange } from '../format/numberMath';
import { addZeroesUntilCorrectPrecision, convertExponentialToDecimal } from '../format/precision';
import { isMissing, type Numeric, numberOf } from '../numeric';
import { isIrs } from './instruments';

/** How a price moved: in percent, for interest rate swaps in points; null without both prices. */
export const lastPriceChange = (
  contractType: string | null | undefined,
  currentPrice: Numeric | null | undefined,
  previousPrice: Numeric | null | undefined,
) =>
  isIrs(contractType)
    ? getChange(currentPrice, previousPrice)
    : getPercentChange(currentPrice, previousPrice);

/** A price in plain decimals; null when it is missing. */
export const lastPriceValue = (price: Numeric | null | undefined) =>
  isMissing(price) ? null : convertExponentialToDecimal(price);

/** A traded volume as short text, or as plain decimals without a currency sign. */
export function productVolume(
  value: Numeric | null | undefined,
  isPlain = false,
  isInRupees = false,
): string {
  const sign = isInRupees ? CURRENCY_SYMBOL.INR : CURRENCY_SYMBOL.USD;
  const volume = numberOf(value);
  if (volume === 0) return `${sign}0.00`;
  return isPlain ? addZeroesUntilCorrectPrecision(volume, 2) : `${sign}${numberPrettified(volume)}`;
}

/** Open interest reads like a volume. */
export const getOIValueWithCurrencySymbol = productVolume;
