import { ORDER_SIDE, ORDER_STATE, STOP_ORDER_TYPE } from '@/config/constants/trading';
import { isTruthy } from '@/config/values/valueTests';
import { tryParseNumber } from '../format/numberMath';
import {
  afterDecimalLengthExponential,
  round,
  roundByTickOrContractSize,
} from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { isIrs, isSpot } from '../products/instruments';

export const isOpenOrder = (state?: string): boolean => state === ORDER_STATE.OPEN;

/** An order that waits for its trigger. */
export const isStopOrder = (state?: string, stopOrderType?: string | null): boolean =>
  state === ORDER_STATE.PENDING && stopOrderType !== STOP_ORDER_TYPE.LIQUIDATION;

export const hasBracketOrder = (bracketOrder: unknown): boolean => isTruthy(bracketOrder);

export const getSymbolForSpotContract = (underlying: string, quoting: string): string =>
  `${underlying}/${quoting}`;

export const getProductSymbol = (product: {
  underlyingAssetSymbol: string;
  quotingAssetSymbol: string;
  contractType?: string;
  symbol: string;
}): string =>
  isSpot(product.contractType)
    ? getSymbolForSpotContract(product.underlyingAssetSymbol, product.quotingAssetSymbol)
    : product.symbol;

/** How much of an order is filled, `filledProgress` in whole percent. */
export function getFilledOrRemaining({
  size,
  unFilledSize,
  contractType,
}: {
  size: Numeric;
  unFilledSize: Numeric;
  contractType?: string;
}): { filled: number; filledOrRemaining: string; filledProgress: number } {
  const whole = numberOf(size);
  const unfilled = numberOf(unFilledSize);
  const difference = whole - unfilled;
  const filled = isSpot(contractType)
    ? // Spot sizes have fractions: 1.1 less 0.9 is 0.20000000000000007 in floating point.
      Number(
        round(
          difference,
          Math.max(afterDecimalLengthExponential(whole), afterDecimalLengthExponential(unfilled)),
        ),
      )
    : difference;
  return {
    filled,
    filledOrRemaining: `${filled} / ${unFilledSize}`,
    filledProgress: whole === 0 ? 0 : Math.ceil((filled * 100) / whole),
  };
}

/** The average fill price on the price grid, with the unit of the contract behind the blank. */
export function getExecutionPrice({
  contractType,
  tickSize,
  avgFillPrice,
}: {
  contractType?: string;
  tickSize?: Numeric | null;
  avgFillPrice?: Numeric | null;
}): string {
  const price = tryParseNumber(avgFillPrice);
  const tick = tryParseNumber(tickSize);
  if (!price || !tick) return ' - ';
  return `${roundByTickOrContractSize(price, tick)} ${isIrs(contractType) ? '%' : ''}`;
}

/** How the trigger price of a stop order compares with the price that it watches. */
export function getLogicalOperatorForStopOrder(
  stopOrderType?: string | null,
  direction?: string,
): '<= ' | '>= ' {
  const takesProfit = stopOrderType === STOP_ORDER_TYPE.TAKE_PROFIT;
  const isShort = direction === ORDER_SIDE.SHORT;
  return takesProfit === isShort ? '>= ' : '<= ';
}
