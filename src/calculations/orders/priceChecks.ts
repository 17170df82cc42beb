import { SIDE } from '@/config/constants/trading';
import { round } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { isAnyOption, isFutures } from '../products/instruments';
import type { BookSide } from './bookFill';

const FUTURES_SLIPPAGE_PERCENT = 5;

/** Whether a market order would fill far from the mark price. */
export function slippageCheck({
  estimatedExecutionPrice,
  markPrice,
  contractType,
  side,
  spotPrice,
  book,
  size,
}: {
  estimatedExecutionPrice?: Numeric | null;
  markPrice?: Numeric | null;
  contractType?: string | null;
  side?: string | null;
  spotPrice?: Numeric | null;
  book?: BookSide;
  size?: Numeric | null;
}): boolean {
  const execution = numberOf(estimatedExecutionPrice);
  const mark = numberOf(markPrice);
  const best = numberOf(book?.[0]?.price);
  if (execution === 0 || numberOf(size) === 0 || best === 0) return false;
  // The best level is better than the mark price: nothing slips.
  if (side === SIDE.SELL ? best > mark : best < mark) return false;
  if (isFutures(contractType)) {
    return Math.abs(deviationInPercent(execution, mark)) > FUTURES_SLIPPAGE_PERCENT;
  }
  if (!isAnyOption(contractType)) return false;
  return Math.abs(execution - mark) > Math.max(0.1 * mark, 0.0005 * numberOf(spotPrice));
}

/** How far a limit price lies beyond the best opposite price, in percent; 0 within the threshold. */
export function limitPriceCheck(
  limitPrice: Numeric | null | undefined,
  bestAsk: Numeric | null | undefined,
  bestBid: Numeric | null | undefined,
  side: string | null | undefined,
  thresholdPercent: number,
): number {
  const isBuy = side === SIDE.BUY;
  const deviation = deviationInPercent(numberOf(limitPrice), numberOf(isBuy ? bestAsk : bestBid));
  const isBeyond = isBuy ? deviation > thresholdPercent : deviation < -thresholdPercent;
  return isBeyond ? deviation : 0;
}

/** To 2 decimals; 0 without a price to compare with. */
const deviationInPercent = (price: number, reference: number) =>
  reference === 0 ? 0 : numberOf(round(((price - reference) / reference) * 100, 2));
