/*
 * Does the arithmetic of contracts: payoffs and premiums, sizes in the underlying, the notional a
 * leverage permits and the change shown for a ticker. Amounts that must come out exact are
 * multiplied as decimals, while swap values and limits use ordinary numbers. Payoff and premium
 * are signed from the holder's side, so callers add them to get a profit. The leverage limit
 * builds on the position limit, and both give 0 when a needed spot price is missing.
 */
import { TIME_S } from '@/config/constants/dates';
import type { DateInput } from '../dates/dateTime';
import { numberCommaSeparator } from '../format/numberFormat';
import { divide } from '../format/numberMath';
import {
  addZeroesUntilCorrectPrecision,
  afterDecimalLengthExponential,
  cropAfterDecimals,
  decimalMultiplication,
  fixedText,
  roundByTickOrContractSize,
} from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { isIrs, isNotionalInverse, isSpot } from './instruments';
import { settleTimeInSeconds } from './productSymbols';

/**
 * A missing factor counts as 0 and makes the whole product 0.
 */
const exactProduct = (...factors: (Numeric | undefined)[]): number =>
  factors.reduce<number>((product, factor) => decimalMultiplication(product, factor ?? 0), 1);

/**
 * Takes the sign of `size`: what a long would receive on closing, a short would pay.
 */
export const getPayOff = (position: {
  contractValue?: Numeric;
  size?: Numeric;
  markPrice?: Numeric;
}): number => exactProduct(position.contractValue, position.size, position.markPrice);

/**
 * Negative for a long, which pays, and positive for a short. Subtracting from 0 instead of
 * negating keeps an empty result at 0 rather than -0.
 */
export const getPremium = (position: {
  contractValue?: Numeric;
  size?: Numeric;
  entryPrice?: Numeric;
}): number => 0 - exactProduct(position.contractValue, position.size, position.entryPrice);

interface SwapPosition {
  size?: Numeric;
  contractValue?: Numeric;
  spotPrice?: Numeric;
  settlementTime?: DateInput;
}

/** What a yearly rate in percent comes to over a time; 0 while the spot price is unknown. */
function swapValue(rate: Numeric | undefined, seconds: number, position: SwapPosition): number {
  const spotPrice = numberOf(position.spotPrice);
  if (spotPrice === 0) return 0;
  const years = seconds / TIME_S.NON_LEAP_YEAR;
  const contracts = numberOf(position.size) * numberOf(position.contractValue);
  // A rate of 10 over half a year on 2 contracts of 1000 at a spot price of 50 gives 0.1 × 0.5 ×
  // 2000 / 50 = 2.
  return ((numberOf(rate) / 100) * years * contracts) / spotPrice;
}

/**
 * Without a start time the seconds count from now, so this value shrinks as settlement nears.
 */
export const getIrsPayoff = (position: SwapPosition & { markPrice?: Numeric }): number =>
  swapValue(position.markPrice, settleTimeInSeconds(position.settlementTime), position);

/**
 * Counts from the opening of the position, so the result stays fixed over time; without
 * `createdAt` it counts from now like the payoff.
 */
export const getIrsPremium = (
  position: SwapPosition & { entryPrice?: Numeric; createdAt?: DateInput },
): number =>
  0 -
  swapValue(
    position.entryPrice,
    settleTimeInSeconds(position.settlementTime, position.createdAt),
    position,
  );

/** Whether the taker of a public trade bought or sold. */
export const getTakerSide = (buyerRole?: string): 'B' | 'S' => (buyerRole === 'taker' ? 'B' : 'S');

/** A number of contracts as a text in the underlying, cut to the decimals of one contract. */
export function getSizeInUnderlyingTerms({
  contractValue,
  size,
  contractType,
  minimumPrecision,
  commaSeparated = true,
}: {
  contractValue?: Numeric;
  size?: Numeric;
  contractType?: string;
  minimumPrecision?: Numeric;
  commaSeparated?: boolean;
}): string {
  // A contract value of 0.001 gives 3 decimals; spot takes its decimals from the asset instead.
  const decimals = isSpot(contractType)
    ? numberOf(minimumPrecision)
    : afterDecimalLengthExponential(numberOf(contractValue));
  // Cropping needs the exact product: 1001 × 0.001 is 1.0009999999999999 in floating point and
  // would be cut to 1.000.
  const amount = cropAfterDecimals(exactProduct(contractValue, size), decimals);
  return addZeroesUntilCorrectPrecision(
    commaSeparated ? numberCommaSeparator(amount) : amount,
    decimals,
  );
}

interface NotionalLimit {
  contractValue?: Numeric;
  tickSize?: Numeric;
  contractType?: string;
  positionSizeLimit?: Numeric;
  notionalType?: string;
  spotPrice?: Numeric;
}

/** The largest position as notional; 0 while the spot price is unknown. */
export function getPositionSizeLimit(product: NotionalLimit): number {
  const contractValue = numberOf(product.contractValue);
  const spotPrice = numberOf(product.spotPrice);
  const limit = numberOf(product.positionSizeLimit);
  if (!isNotionalInverse(product.notionalType)) return contractValue * spotPrice * limit;
  // Only the inverse formula divides by the spot price; the product above becomes 0 by itself.
  if (spotPrice === 0) return 0;
  const notional = (contractValue / spotPrice) * limit;
  return isIrs(product.contractType) ? floorToTick(notional, product.tickSize) : notional;
}

/** The largest notional whose initial margin still allows the leverage. Margins are in percent. */
export function maxNotionalAtSelectedLeverage(
  product: NotionalLimit & {
    leverage: Numeric;
    initialMargin?: Numeric;
    /** Rise of the initial margin per unit of notional above `maxLeverageNotional`. */
    initialMarginScalingFactor?: Numeric;
    maxLeverageNotional?: Numeric;
  },
): number {
  const limit = getPositionSizeLimit(product);
  const maxLeverageNotional = numberOf(product.maxLeverageNotional);
  const scalingFactor = Number(product.initialMarginScalingFactor);
  // Without a scaling factor the margin never rises with size, so lower leverage frees no extra
  // notional, and the division below would be by zero.
  if (scalingFactor === 0) return Math.min(limit, maxLeverageNotional);
  const marginLeft = 100 / Number(product.leverage) - Number(product.initialMargin);
  // `Number` leaves an unknown margin as NaN instead of 0, which would look like plenty of room.
  // It then adds nothing, and the base notional remains.
  const notional = (divide(marginLeft, scalingFactor) ?? 0) + maxLeverageNotional;
  // Capped before flooring, so the result is on a tick even when the position limit decides.
  return floorToTick(Math.min(notional, limit), product.tickSize);
}

const floorToTick = (value: number, tickSize?: Numeric) =>
  Number(roundByTickOrContractSize(value, tickSize, 'floor'));

/** How a price moved: in percent, for interest-rate swaps in points. */
export function getTickerPriceChangeMoment(
  previousPrice: Numeric | null | undefined,
  currentPrice: Numeric | null | undefined,
  contractType?: string,
): {
  change_value: string;
  price_movement: 'up' | 'down' | 'none';
  price_percentage_change: string;
} {
  const previous = numberOf(previousPrice);
  const current = numberOf(currentPrice);
  // A missing price counts as 0 and shows "-", which also keeps the division below from a zero
  // divisor.
  if (previous === 0 || current === 0) {
    return { change_value: '0', price_movement: 'none', price_percentage_change: '-' };
  }
  const difference = current - previous;
  const change = fixedText(isIrs(contractType) ? difference : (difference * 100) / previous, 2);
  // Judged by the rounded text, so that a change shown as 0.00 never carries an up or down mark.
  const movement = Number(change) > 0 ? 'up' : Number(change) < 0 ? 'down' : 'none';
  return {
    change_value: change,
    price_movement: movement,
    price_percentage_change: `${change}%`,
  };
}
