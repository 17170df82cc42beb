import { round } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import type { BookSide } from './bookFill';
import { calculateEstimatedMarketPrice } from './orderEstimates';

/** The price at which a size would fill; the mark price for an empty book, 0 without one. */
export const calculateImpactPriceFromQuantity = (
  size: Numeric | null | undefined,
  {
    book,
    ...terms
  }: {
    book?: BookSide;
    markPrice?: Numeric | null;
    notionalType?: string | null;
    tickSize?: Numeric | null;
  },
): number =>
  numberOf(calculateEstimatedMarketPrice({ ...terms, orderBook: book, orderSize: size }));

/** How many contracts a premium buys, and at what average price of the levels it reaches into. */
export function calculateImpactPriceFromPremium(
  premium: Numeric | null | undefined,
  { book, contractValue }: { book?: BookSide; contractValue?: Numeric | null },
): { impactPrice: number; totalContracts: number } {
  const budget = numberOf(premium);
  const unitsPerContract = numberOf(contractValue);
  let notional = 0;
  let size = 0;
  for (const level of book ?? []) {
    notional += numberOf(level.price) * numberOf(level.size);
    size += numberOf(level.size);
    if (notional * unitsPerContract > budget) break;
  }
  const impactPrice = size === 0 ? 0 : notional / size;
  const contractPrice = impactPrice * unitsPerContract;
  return {
    impactPrice,
    totalContracts: contractPrice === 0 ? 0 : Number(round(budget / contractPrice, 0, 'floor')),
  };
}
