import { afterDecimalLength, toFixed } from '@/calculations/format/precision';
import type { Numeric } from '@/calculations/numeric';

type MaybeNumber = Numeric | null | undefined;

/** What stands for a missing price. It never carries a prefix. */
export const NO_PRICE = '-';

const USUAL_DECIMALS = 2;

/** A price with the decimals of its tick size. An empty text and `null` count as 0. */
export function getSpotPriceDisplayValue(price: MaybeNumber, tickSize?: MaybeNumber, prefix = '') {
  const text = toFixed(Number(price), afterDecimalLength(tickSize) ?? USUAL_DECIMALS);
  return text === NO_PRICE ? NO_PRICE : prefix + text;
}

export const getLastTradedPriceDisplayValue = getSpotPriceDisplayValue;
