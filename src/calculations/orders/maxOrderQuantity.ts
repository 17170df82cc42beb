import { SIDE } from '@/config/constants/trading';
import { round } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { isNotionalVanilla } from '../products/instruments';
import type { BookSide } from './bookFill';
import { leverageOf } from './contractMargin';
import {
  calculateSpotUnderlyingSize,
  calculateWeightedAveragePriceUsingQuoteSize,
  calculateWeightedAveragePriceUsingUnderlyingSize,
} from './spotImpactPrice';
import { swapMarginRate } from './swapRate';

/** Where the price is unknown the balance bounds nothing, and these results are infinite. */
interface Funds {
  /** Available in the settling asset. */
  productBalance?: Numeric | null;
  leverage?: Numeric | null;
  /** A share of the notional, not a percentage. */
  takerCommissionRate?: Numeric | null;
}

/** The taker fee of opening and closing, as a share of the notional. */
const feeShare = ({ takerCommissionRate }: Funds) => 2 * numberOf(takerCommissionRate);

/** The notional that the balance covers, its initial margin and both fees paid. */
const affordableNotional = (funds: Funds) =>
  numberOf(funds.productBalance) / (1 / leverageOf(funds.leverage) + feeShare(funds));

/** In the underlying, for inverse contracts in the quote currency. */
export function calculateMaxQuantityForFutures(
  _side: string,
  terms: Funds & { limitPrice?: Numeric | null; notionalType?: string | null },
): number {
  const limitPrice = numberOf(terms.limitPrice);
  return isNotionalVanilla(terms.notionalType)
    ? quantityFor(affordableNotional(terms), limitPrice)
    : limitPrice * affordableNotional(terms);
}

/** In the underlying. A buyer pays the premium, a seller the margin; fees count on the spot notional. */
export function calculateMaxQuantityForOptions(
  side: string,
  terms: Funds & { spotPrice?: Numeric | null; limitPrice?: Numeric | null },
): number {
  const spotPrice = numberOf(terms.spotPrice);
  const cost =
    side === SIDE.BUY ? numberOf(terms.limitPrice) : spotPrice / leverageOf(terms.leverage);
  return quantityFor(numberOf(terms.productBalance), cost + spotPrice * feeShare(terms));
}

/** In the underlying. */
export const calculateMaxQuantityForSpreads = (
  _side: string,
  terms: Funds & { spotPrice?: Numeric | null },
): number => quantityFor(affordableNotional(terms), numberOf(terms.spotPrice));

export function calculateMaxQuantityForIRS(
  side: string,
  terms: Funds & {
    limitPrice?: Numeric | null;
    markPrice?: Numeric | null;
    floatingRateMin?: Numeric | null;
    floatingRateMax?: Numeric | null;
    settlementTime?: string | null;
    notionalType?: string | null;
    spotPrice?: Numeric | null;
  },
): number {
  const cost = swapMarginRate(side, terms) + feeShare(terms);
  const quantity = quantityFor(numberOf(terms.productBalance), cost);
  return isNotionalVanilla(terms.notionalType) ? quantity : quantity * numberOf(terms.spotPrice);
}

/** Without funds there is nothing to buy with, even at an unknown price. */
const quantityFor = (balance: number, price: number) =>
  price === 0 && balance <= 0 ? 0 : balance / price;

/** In the quote currency when `isQuoteAsset` is set, else in the underlying. */
export function calculateMaxQuantityForSpots(
  side: string,
  {
    book,
    limitPrice,
    quotingBalance,
    underlyingBalance,
    isQuoteAsset,
  }: {
    book?: BookSide;
    limitPrice?: Numeric | null;
    quotingBalance?: Numeric | null;
    underlyingBalance?: Numeric | null;
    isQuoteAsset?: boolean;
  },
): number {
  const isBuy = side === SIDE.BUY;
  const balance = numberOf(isBuy ? quotingBalance : underlyingBalance);
  const averagePrice = isBuy
    ? calculateWeightedAveragePriceUsingQuoteSize
    : calculateWeightedAveragePriceUsingUnderlyingSize;
  const price = numberOf(limitPrice) || averagePrice(balance, book);
  if (price === 0) return 0;
  if (isBuy) return isQuoteAsset ? balance : calculateSpotUnderlyingSize(price, balance);
  return isQuoteAsset ? price * balance : balance;
}

/** Whole contracts within the position limit; an order closes the opposite position on top. */
export function calculatePositionAdjustedMaxQuantity(
  side: string,
  {
    computedMaxQuantity,
    contractValue,
    positionSizeLimitOfAsset,
    totalPositionSizeOfAsset,
  }: {
    computedMaxQuantity?: number;
    contractValue?: Numeric | null;
    positionSizeLimitOfAsset?: Numeric | null;
    /** Above 0 long, below 0 short, in contracts. */
    totalPositionSizeOfAsset?: Numeric | null;
  },
): number {
  const position = numberOf(totalPositionSizeOfAsset);
  const long = Math.max(position, 0);
  const short = Math.max(-position, 0);
  const [sameDirection, opposite] = side === SIDE.BUY ? [long, short] : [short, long];
  const contracts = quantityFor(numberOf(computedMaxQuantity), numberOf(contractValue));
  // `round` sees that 0.57 ÷ 0.01 is 57, where plain numbers fall short.
  const affordable = Number(round(contracts, 0, 'floor')) + opposite;
  return Math.min(numberOf(positionSizeLimitOfAsset) - sameDirection, affordable);
}
