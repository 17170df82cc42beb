import { LEVERAGE_PRECISION, SIDE } from '@/config/constants/trading';
import { type Numeric, numberOf } from '../numeric';
import { calculateOptionsCombosMargin, calculateOptionsMargin } from '../orders/contractMargin';
import { type SwapTerms, swapMarginRate } from '../orders/swapRate';
import {
  isAnyOption,
  isIrs,
  isNotionalInverse,
  isOptions,
  isOptionsCombos,
  isSpreads,
} from '../products/instruments';
import { getPayOff, getPremium } from '../products/payoff';
import type { ContractTerms, OptionLeg } from '../records';
import { getPositionValue } from './positionValue';
import { getUnrealizedPnl } from './unrealizedPnl';

/** `size` is signed, in contracts; margins are percentages. */
interface PositionTerms extends ContractTerms {
  size?: Numeric | null;
  entryPrice?: Numeric | null;
}

interface InitialMarginTerms extends PositionTerms {
  initialMargin?: Numeric | null;
  initialMarginScalingFactor?: Numeric | null;
  /** The position value up to which the highest leverage holds. */
  maxLeverageNotional?: Numeric | null;
}

interface RemovableMarginTerms extends InitialMarginTerms {
  markPrice?: Numeric | null;
  spotPrice?: Numeric | null;
  positionMargin?: Numeric | null;
  maxLeverage?: Numeric | null;
  settlingAssetMinPrecision?: number;
  productSpecImCashFlow?: Numeric | null;
  productSpecLegs?: readonly OptionLeg[] | null;
}

/** The initial margin in percent; it grows with the position above the notional of highest leverage. */
export function calculateInitialMargin(position: InitialMarginTerms): Numeric {
  const initialMargin = position.initialMargin ?? 0;
  const excess = getPositionValue(position) - numberOf(position.maxLeverageNotional);
  if (excess < 0) return initialMargin;
  return numberOf(initialMargin) + numberOf(position.initialMarginScalingFactor) * excess;
}

/** The highest leverage that an initial margin in percent allows; 0 without one. */
export function calculateMaxLeverage(initialMargin?: Numeric | null): number {
  const percent = numberOf(initialMargin);
  return percent === 0 ? 0 : 100 / percent;
}

export const minimumRequiredMargin = ({
  initialMargin,
  ...position
}: PositionTerms & { initialMargin?: Numeric | null }): number =>
  (getPositionValue(position) * numberOf(initialMargin)) / 100;

/** How much can be taken out of an isolated position: text in the settling asset, or 0. */
export function positionMaxRemovableMargin(position: RemovableMarginTerms): Numeric {
  if (isIrs(position.contractType)) return 0;
  const decimals = numberOf(position.settlingAssetMinPrecision);
  const positionMargin = numberOf(position.positionMargin);
  if (isOptions(position.contractType)) {
    const removable = positionMargin - requiredForOption(position);
    return removable > 0 ? removable.toFixed(decimals) : 0;
  }
  const pnl = getUnrealizedPnl({ ...position, exitPrice: position.markPrice });
  const initialMargin = calculateInitialMargin(position);
  const required = minimumRequiredMargin({ ...position, initialMargin });
  // A profit cannot be taken out before the position closes; a loss is gone already.
  return Math.max(positionMargin + Math.min(pnl, 0) - required, 0).toFixed(decimals);
}

function requiredForOption(position: RemovableMarginTerms): number {
  const size = Math.abs(numberOf(position.size));
  const contract = { contractValue: numberOf(position.contractValue), size };
  const order = {
    ...position,
    size,
    side: numberOf(position.size) < 0 ? SIDE.SELL : SIDE.BUY,
    leverage: position.maxLeverage,
  };
  const margin = isOptionsCombos(position.contractType)
    ? calculateOptionsCombosMargin(order)
    : calculateOptionsMargin(order);
  const premium = getPremium({ ...contract, entryPrice: numberOf(position.entryPrice) });
  const value = getPayOff({ ...contract, markPrice: numberOf(position.markPrice) });
  return margin + Math.max(premium, value);
}

/** The leverage at which a position stands now, its PnL counted in: text, "Infinity" once all is lost. */
export function getEffectiveLeverage({
  positionMargin,
  markPrice,
  spotPrice,
  ...position
}: PositionTerms & {
  positionMargin?: Numeric | null;
  markPrice?: Numeric | null;
  spotPrice?: Numeric | null;
}): Numeric {
  const { contractType } = position;
  if (isIrs(contractType)) return 0;
  const value = getPositionValue(position);
  const isPricedAtSpot = isSpreads(contractType) || isAnyOption(contractType);
  const exposure = isPricedAtSpot ? value * numberOf(spotPrice) : value;
  const equity = numberOf(positionMargin) + getUnrealizedPnl({ ...position, exitPrice: markPrice });
  return numberOf(exposure / equity).toFixed(LEVERAGE_PRECISION);
}

/** The margin of an interest rate swap order: the rate at risk over the time that is left. */
export function calculateIRSMargin({
  contractValue,
  leverage,
  notionalType,
  size,
  spotPrice,
  ...rates
}: ContractTerms &
  SwapTerms & {
    /** Above 0 buys, below 0 sells. */
    size?: Numeric | null;
    spotPrice?: Numeric | null;
  }): number {
  const contracts = numberOf(size);
  const side = contracts > 0 ? SIDE.BUY : SIDE.SELL;
  const units = Math.abs(contracts) * numberOf(contractValue);
  const margin = units * swapMarginRate(side, { ...rates, leverage });
  if (!isNotionalInverse(notionalType)) return Math.max(margin, 0);
  const spot = numberOf(spotPrice);
  return spot === 0 ? 0 : Math.max(margin / spot, 0);
}
