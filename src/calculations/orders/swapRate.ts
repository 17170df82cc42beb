import { TIME_S } from '@/config/constants/dates';
import { SIDE } from '@/config/constants/trading';
import { type Numeric, numberOf } from '../numeric';
import { settleTimeInSeconds } from '../products/productSymbols';
import { leverageOf } from './contractMargin';

/** Rates are in percent a year. */
export interface SwapTerms {
  floatingRateMax?: Numeric | null;
  floatingRateMin?: Numeric | null;
  leverage?: Numeric | null;
  limitPrice?: Numeric | null;
  markPrice?: Numeric | null;
  settlementTime?: string | null;
}

/** The share of its notional that an interest rate swap needs as margin until it settles. */
export function swapMarginRate(side: string, terms: SwapTerms): number {
  const years = settleTimeInSeconds(terms.settlementTime) / TIME_S.NON_LEAP_YEAR;
  return (rateAtRisk(side, terms) / leverageOf(terms.leverage) / 100) * years;
}

/** How far the floating rate can move against the order, in percent. */
function rateAtRisk(side: string, terms: SwapTerms): number {
  const limitPrice = numberOf(terms.limitPrice);
  const markPrice = numberOf(terms.markPrice);
  return side === SIDE.BUY
    ? Math.max(limitPrice, markPrice) - Math.min(0, numberOf(terms.floatingRateMin))
    : Math.max(0, numberOf(terms.floatingRateMax)) - Math.min(limitPrice, markPrice);
}
