/*
 * Scales the greeks of single contracts up to a whole position and gives them the sign of its
 * side. Futures need no greek from outside: their delta follows from size and contract value.
 * Gamma and the delta of other products go straight to the signed product, while vega and theta
 * are also cut to the decimals of the coin's tick size, before and after multiplying.
 */
import { isNaNum } from '@/config/values/valueTests';
import { divide, multiply } from '../format/numberMath';
import { afterDecimalLengthExponential, cropAfterDecimals } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { getLongOrShortValue } from '../orders/orderEstimates';
import { isFutures, isNotionalInverse, isPerpetualFuture } from '../products/instruments';
import type { Position, Product } from '../records';

/** Decimals shown for a greek, by underlying coin. */
export const greeksPrecision = {
  AVAX: { gamma: 4, theta: 4, vega: 4 },
  BNB: { gamma: 4, theta: 3, vega: 3 },
  BTC: { gamma: 6, theta: 2, vega: 2 },
  ETH: { gamma: 5, theta: 2, vega: 2 },
  LINK: { gamma: 3, theta: 3, vega: 3 },
  MATIC: { gamma: 2, theta: 5, vega: 5 },
  SOL: { gamma: 4, theta: 4, vega: 4 },
  USD: { gamma: 2, theta: 2, vega: 2 },
  USDT: { gamma: 2, theta: 2, vega: 2 },
  XRP: { gamma: 2, theta: 5, vega: 5 },
} as const;

/** Decimals shown for a greek of any coin. */
export const greeksPrecisionCommon = { DELTA: 2, GAMMA: 5, THETA: 2, VEGA: 2 } as const;

/**
 * The undefined in the value type makes a lookup of an unlisted coin need a fallback.
 */
type TickSizes = Readonly<Record<string, number | undefined>>;

/** The smallest step of a greek, by underlying coin. */
export const greeksTickSize = {
  GAMMA: {
    ADA: 0.01,
    AVAX: 0.0001,
    BCH: 0.001,
    BNB: 0.0001,
    BTC: 0.000001,
    ETH: 0.00001,
    LINK: 0.001,
    LTC: 0.001,
    MATIC: 0.01,
    SOL: 0.0001,
    XRP: 0.01,
  } as TickSizes,
  THETA: {
    AVAX: 0.0001,
    BNB: 0.001,
    BTC: 0.01,
    ETH: 0.01,
    LINK: 0.001,
    MATIC: 0.00001,
    SOL: 0.0001,
    XRP: 0.00001,
  } as TickSizes,
  VEGA: {
    AVAX: 0.0001,
    BNB: 0.001,
    BTC: 0.01,
    ETH: 0.01,
    LINK: 0.001,
    MATIC: 0.00001,
    SOL: 0.0001,
    XRP: 0.00001,
  } as TickSizes,
};

/**
 * Two decimals for coins that the THETA table lacks, such as ADA.
 */
const THETA_TICK_FALLBACK = 0.01;
/**
 * Five decimals, so an unlisted coin shows a finer vega than theta.
 */
const VEGA_TICK_FALLBACK = 0.00001;

/** A greek of a position; null where a factor is 0 or missing. */
type PositionGreek = number | null;

interface PositionSide {
  /** "long"; anything else counts as short. */
  longOrShort?: string;
}

/**
 * For futures the sign comes from `size` and `longOrShort` is ignored; for everything else
 * `longOrShort` alone decides the direction.
 */
export function getDeltaValue({
  position,
  indexPrice,
  deltaContractValue,
  notionalInVanillaAsset,
  longOrShort,
}: PositionSide & {
  position: Pick<Position, 'size'> & { product?: Partial<Product> | null };
  indexPrice?: Numeric;
  /** Delta of one contract */
  deltaContractValue?: Numeric | null;
  notionalInVanillaAsset?: Numeric;
}): PositionGreek {
  const { contract_type, contract_value, notional_type } = position.product ?? {};
  if (isFutures(contract_type)) {
    // The absolute contract value leaves the direction to the size: −100 contracts of 1 give −100.
    const exposure = multiply(position.size, Math.abs(numberOf(contract_value)));
    return isPerpetualFuture(contract_type) && isNotionalInverse(notional_type)
      ? divide(exposure, indexPrice)
      : exposure;
  }
  // The notional has to come unsigned, because a minus of its own would cancel that of a short:
  // 0.5 × 2 × −1 = −1.
  return signedProduct(deltaContractValue, notionalInVanillaAsset, longOrShort);
}

/**
 * A greek that is not a number, such as the text "x", counts as 0 instead of spreading NaN.
 */
export const getGammaValue = ({
  greekContractValue,
  notional,
  longOrShort,
}: PositionSide & {
  /** Gamma of one contract */
  greekContractValue?: Numeric | null;
  notional?: Numeric;
}): PositionGreek =>
  isNaNum(greekContractValue) ? 0 : signedProduct(greekContractValue, notional, longOrShort);

interface CutGreek extends PositionSide {
  /** The underlying coin, whose tick size gives the decimals. */
  symbol?: string;
  notional?: Numeric;
}

export const getVegaValue = ({
  vegaContractValue,
  symbol = '',
  ...terms
}: CutGreek & { vegaContractValue?: Numeric | null }): PositionGreek =>
  cutGreek(vegaContractValue, greeksTickSize.VEGA[symbol] ?? VEGA_TICK_FALLBACK, terms);

export const getThetaValue = ({
  thetaContractValue,
  symbol = '',
  ...terms
}: CutGreek & { thetaContractValue?: Numeric | null }): PositionGreek =>
  cutGreek(thetaContractValue, greeksTickSize.THETA[symbol] ?? THETA_TICK_FALLBACK, terms);

/**
 * Cuts twice with the same decimals. The first cut changes the result: 0.123456 at two decimals
 * and a notional of 3 gives 0.12 × 3 = 0.36, while cutting only the product would give 0.37. The
 * second removes decimals that a fractional notional brings back, as in 0.12 × 0.3 = 0.036.
 */
function cutGreek(
  perContract: Numeric | null | undefined,
  tickSize: number,
  { notional, longOrShort }: CutGreek,
): PositionGreek {
  if (isNaNum(perContract)) return 0;
  const decimals = afterDecimalLengthExponential(tickSize);
  const cut = Number(cropAfterDecimals(perContract, decimals));
  const product = signedProduct(cut, notional, longOrShort);
  // A missing result stays null, apart from a real number.
  return product === null ? null : Number(cropAfterDecimals(product, decimals));
}

/**
 * Missing factors count as 0. As a const it is not hoisted, yet the functions above can use it
 * because they run only once the module has loaded.
 */
const signedProduct = (
  perContract: Numeric | null | undefined,
  notional: Numeric | undefined,
  longOrShort: string | undefined,
): PositionGreek =>
  multiply(multiply(perContract ?? 0, notional ?? 0), getLongOrShortValue(longOrShort));
