import { formatNumberIntlSystem, numberCommaSeparator } from '@/calculations/format/numberFormat';
import {
  removeDecimalDigits,
  roundByTickOrContractSize,
  toFixed,
} from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import type { ComputedBookLevel } from '@/calculations/order-book/orderBook';
import { getSizeInUnderlyingTerms } from '@/calculations/products/payoff';
import { SIDE, type Side } from '@/config/constants/trading';
import { isEmpty } from '@/config/values/valueTests';

const NOTHING = '-';
/** Longer amounts don't fit beside the price. */
const LONGEST_AMOUNT = 99_999;

export interface LevelTerms {
  contractType?: string;
  contractValue?: Numeric;
  quotingAssetMinPrecision?: Numeric;
  tickSize?: Numeric;
}

export interface LevelTexts {
  price: string;
  size: string;
  /** The size in contracts, which a press takes over. */
  itemSize: string;
  /** How much of its side the book holds down to this level, in percent. */
  width: number;
  /** There is no such level. */
  fill: boolean;
}

/** What a row shows of its level. */
export function levelTexts(
  { price, size, depthPercentage }: Pick<ComputedBookLevel, 'price' | 'size' | 'depthPercentage'>,
  side: Side,
  terms: LevelTerms,
): LevelTexts {
  if (isEmpty(price)) return { price: NOTHING, size: NOTHING, itemSize: '', width: 0, fill: true };
  const amount = getSizeInUnderlyingTerms({
    commaSeparated: false,
    contractType: terms.contractType,
    contractValue: terms.contractValue,
    minimumPrecision: terms.quotingAssetMinPrecision,
    size,
  });
  return {
    price: roundByTickOrContractSize(price, terms.tickSize),
    size:
      numberOf(amount) > LONGEST_AMOUNT ? shortAmount(amount, side) : numberCommaSeparator(amount),
    itemSize: String(size),
    width: numberOf(toFixed(depthPercentage, 3)),
    fill: false,
  };
}

const shortAmount = (amount: string, side: Side) =>
  removeDecimalDigits(formatNumberIntlSystem(amount), side === SIDE.SELL ? 'ceil' : 'floor');
