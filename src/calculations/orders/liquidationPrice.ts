import { SIDE } from '@/config/constants/trading';
import { roundByTickOrContractSize } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import {
  isAnyOption,
  isFutures,
  isNotionalVanilla,
  isOptions,
  isSpreads,
} from '../products/instruments';
import { getPremium } from '../products/payoff';
import { isCrossMarginMode, isIsolatedMarginMode, isPortfolioMarginMode } from './marginModes';
import {
  type CurrentPosition,
  calculateNetPositionAndMargin,
  type NewOrder,
  type ResultingPosition,
} from './netPosition';

interface ExtraValues {
  contractValue?: Numeric | null;
  /** Maintenance margin in percent; the spelling is part of the call. */
  maintainenceMargin?: Numeric | null;
  spotPrice?: Numeric | null;
}

interface MergedValues extends ResultingPosition {
  contractValue: number;
  /** In percent. */
  maintenance: number;
  spotPrice: number;
}

/**
 * The position that an order leaves behind, and the price at which it would be liquidated.
 * That price may be negative, and is not a number when the order closes the position exactly.
 */
export function calculatePositionAndLiquidationPrice(
  contractType: string | null | undefined,
  notionalType: string | null | undefined,
  currentPosition: CurrentPosition,
  newOrder: NewOrder,
  extraValues: ExtraValues,
): { liquidationPrice: number; resultingPosition: ResultingPosition } {
  const resultingPosition = calculateNetPositionAndMargin(notionalType, currentPosition, newOrder);
  const liquidationPrice = calculateLiquidationPrice(contractType, notionalType, {
    ...resultingPosition,
    contractValue: numberOf(extraValues.contractValue),
    maintenance: numberOf(extraValues.maintainenceMargin),
    spotPrice: numberOf(extraValues.spotPrice),
  });
  return { liquidationPrice, resultingPosition };
}

/** 0 for contracts that are never liquidated by price. */
function calculateLiquidationPrice(
  contractType: string | null | undefined,
  notionalType: string | null | undefined,
  values: MergedValues,
): number {
  if (isFutures(contractType)) return calculateLiquidationPriceFutures(notionalType, values);
  if (isAnyOption(contractType)) return calculateLiquidationPriceOptions(values);
  if (isSpreads(contractType)) return calculateLiquidationPriceSpreads(values);
  return 0;
}

/** The margin of one unit of the underlying, with the sign of the position. */
const marginPerUnit = ({ netMargin, netPosition, contractValue }: MergedValues) =>
  netMargin / (netPosition * contractValue);

function calculateLiquidationPriceFutures(
  notionalType: string | null | undefined,
  values: MergedValues,
): number {
  const { entryPrice, netPosition, maintenance } = values;
  const signedMaintenance = Math.sign(netPosition) * maintenance;
  return isNotionalVanilla(notionalType)
    ? entryPrice - marginPerUnit(values) + (signedMaintenance * entryPrice) / 100
    : 1 / (1 / entryPrice + marginPerUnit(values) - signedMaintenance / (entryPrice * 100));
}

/** Only a seller can be liquidated; the premium received counts as margin. */
function calculateLiquidationPriceOptions(values: MergedValues): number {
  const { entryPrice, netMargin, netPosition, contractValue, maintenance, spotPrice } = values;
  if (netPosition >= 0) return 0;
  const premium = getPremium({ contractValue, size: netPosition, entryPrice });
  const coverPerContract = Math.abs((netMargin + premium) / netPosition);
  return coverPerContract / contractValue - (spotPrice * maintenance) / 100;
}

function calculateLiquidationPriceSpreads(values: MergedValues): number {
  const { entryPrice, netPosition, maintenance, spotPrice } = values;
  if (netPosition >= 0) return entryPrice;
  return entryPrice - (marginPerUnit(values) - (maintenance * spotPrice) / 100);
}

const NOT_AVAILABLE = 'NA';

/** The estimated liquidation price as the order confirmation shows it. */
export function getFormattedEstLiquidationPrice(estimate: {
  contractType?: string | null;
  activeMarginMode?: string | null;
  side?: string | null;
  liquidationPrice?: number | null;
  tickSize?: Numeric | null;
  priceSymbol?: string | null;
}): string {
  const { contractType, activeMarginMode, side, liquidationPrice } = estimate;
  // Closing a position exactly leaves nothing to liquidate: 0 ÷ 0.
  if (!Number.isFinite(liquidationPrice)) return NOT_AVAILABLE;
  if (isOptions(contractType)) {
    const sharesMargin =
      isPortfolioMarginMode(activeMarginMode) || isCrossMarginMode(activeMarginMode);
    const boughtIsolated = isIsolatedMarginMode(activeMarginMode) && side === SIDE.BUY;
    if (sharesMargin || boughtIsolated) return NOT_AVAILABLE;
  }
  const price = roundByTickOrContractSize(numberOf(liquidationPrice), numberOf(estimate.tickSize));
  return `${price} ${estimate.priceSymbol ?? ''}`;
}
