/*
 * Estimates the price at which an order would fill and the value that it has. Derivatives take the
 * average over the book, rounded to the tick, or the mark price when the book holds no size. Spot
 * orders go through the spot functions instead, after an amount in the quote currency has been
 * turned into the underlying. No state is kept between calls.
 */
import { ORDER_SIDE } from '@/config/constants/trading';
import { roundByTickOrContractSize } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { sumSizesInBook } from '../order-book/orderBook';
import { getNotionalValue } from '../positions/positionValue';
import { isAnyOption, isIrs, isSpot } from '../products/instruments';
import type { ContractTerms } from '../records';
import { averageFillPrice, type BookSide } from './bookFill';
import {
  calculateSpotEstimatedMarketPriceByUnderlyingSize,
  calculateSpotImpactPrice,
  calculateTotalSpotUnderlyingNotional,
} from './spotImpactPrice';

interface MarketOrder {
  /** The side that the order fills against, best price first. */
  orderBook?: BookSide;
  /**
   * For spot the unit follows `isQuantityInQuote`: the quote currency when it is set, else the
   * underlying.
   */
  orderSize?: Numeric | null;
  markPrice?: Numeric | null;
  notionalType?: string | null;
  /**
   * Spot estimates use neither this nor the mark price and the notional type.
   */
  tickSize?: Numeric | null;
}

/** The price at which a market order would fill: from the book, or the mark price when it is empty. */
export function calculateEstimatedMarketPrice({
  orderBook,
  markPrice,
  notionalType,
  orderSize,
  tickSize,
}: MarketOrder): Numeric | undefined {
  // Only null goes on to the book; an undefined mark price is returned unchanged, and a known one
  // is not rounded to the tick.
  if (sumSizesInBook(orderBook) === 0 && markPrice !== null) return markPrice;
  const price = averageFillPrice(orderBook, numberOf(orderSize), notionalType);
  // Rounds down for buys and sells alike: 100.6 on a tick of 0.5 gives 100.5.
  return numberOf(roundByTickOrContractSize(price, numberOf(tickSize), 'floor'));
}

export function calculateEstimatedExecutionPrice(
  contractType: string | null | undefined,
  isQuantityInQuote: boolean,
  order: MarketOrder,
): number {
  if (!isSpot(contractType)) return numberOf(calculateEstimatedMarketPrice(order));
  const { orderBook } = order;
  const orderSize = numberOf(order.orderSize);
  if (!isQuantityInQuote) {
    return calculateSpotEstimatedMarketPriceByUnderlyingSize(orderBook, orderSize);
  }
  // The quote amount first needs a price to become a size, which is then priced against the same
  // book. With 1 at 100 and 1 at 110, an amount of 155 becomes 1.5, at an average of 103.33.
  const impactPrice = calculateSpotImpactPrice(true, orderBook, orderSize);
  return calculateSpotEstimatedMarketPriceByUnderlyingSize(
    orderBook,
    calculateTotalSpotUnderlyingNotional(impactPrice, orderBook, orderSize),
  );
}

/** Options and swaps count in the underlying, everything else at its price. */
export function calculateOrderValueByContractType(
  contractType: string | null | undefined,
  order: Omit<ContractTerms, 'contractType'> & {
    price?: Numeric | null;
    size?: Numeric | null;
  },
): number {
  // The size is below 0 for a sale, hence the absolute value: -3 contracts of 0.001 count as
  // 0.003.
  return isAnyOption(contractType) || isIrs(contractType)
    ? numberOf(order.contractValue) * Math.abs(numberOf(order.size))
    : getNotionalValue(order);
}

/**
 * A missing or unknown side counts as short.
 */
export const getLongOrShortValue = (side?: string | null): 1 | -1 =>
  side === ORDER_SIDE.LONG ? 1 : -1;
