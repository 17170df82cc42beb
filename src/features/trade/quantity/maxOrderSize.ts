import { round } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import {
  calculateMaxLossAtSettlementByLegs,
  leverageOf,
} from '@/calculations/orders/contractMargin';
import {
  calculateMaxQuantityForFutures,
  calculateMaxQuantityForSpreads,
  calculatePositionAdjustedMaxQuantity,
} from '@/calculations/orders/maxOrderQuantity';
import {
  isFutures,
  isOptions,
  isOptionsCombos,
  isSpreads,
} from '@/calculations/products/instruments';
import type { Product } from '@/calculations/records';
import { SIDE, type Side } from '@/config/constants/trading';

interface OrderMeans {
  side: Side;
  /** As typed; absent or empty before that. */
  limitPrice: string | undefined;
  /** Of the asset that pays for the order. */
  balance: Numeric | undefined;
  leverage: Numeric | undefined;
  spotPrice: Numeric | undefined;
  /** Contracts held: above 0 long, below 0 short. */
  position: number;
}

/**
 * The largest order in contracts: what the balance pays for, and what closes an opposite position,
 * within the product's limit. It can be negative where a position lies beyond that limit.
 */
export function getMaxOrderSize(product: Product | undefined, means: OrderMeans): number {
  if (!product || !means.balance) return 0;
  return isOptions(product.contract_type)
    ? maxSizeOfOptions(product, means)
    : calculatePositionAdjustedMaxQuantity(means.side, {
        computedMaxQuantity: affordableQuantity(product, means),
        contractValue: product.contract_value,
        positionSizeLimitOfAsset: product.position_size_limit,
        totalPositionSizeOfAsset: means.position,
      });
}

function affordableQuantity(product: Product, means: OrderMeans): number {
  const funds = {
    leverage: means.leverage,
    productBalance: means.balance,
    takerCommissionRate: product.taker_commission_rate,
  };
  if (isFutures(product.contract_type)) {
    return calculateMaxQuantityForFutures(means.side, {
      ...funds,
      limitPrice: means.limitPrice || 1,
      notionalType: product.notional_type,
    });
  }
  if (!isSpreads(product.contract_type)) return 0;
  return calculateMaxQuantityForSpreads(means.side, { ...funds, spotPrice: means.spotPrice });
}

/** The fee is capped at this share of the premium. */
const HIGHEST_FEE_SHARE = 0.1;
/** What is set aside for fees, in fees of one trade. */
const FEE_RESERVE = 3;

function maxSizeOfOptions(product: Product, means: OrderMeans): number {
  const { side, position, leverage } = means;
  const contractValue = numberOf(product.contract_value);
  const spotPrice = numberOf(means.spotPrice);
  const premium = Math.max(numberOf(means.limitPrice), 0);
  const fee = Math.min(
    HIGHEST_FEE_SHARE * premium,
    spotPrice * numberOf(product.taker_commission_rate),
  );

  let margin = spotPrice / leverageOf(leverage);
  if (isOptionsCombos(product.contract_type)) {
    const legs = product.product_specs?.legs;
    margin = Math.min(margin, Math.abs(calculateMaxLossAtSettlementByLegs(legs)));
  }
  const isBuy = side === SIDE.BUY;
  const cost = ((isBuy ? premium : margin) + FEE_RESERVE * fee) * contractValue;

  const balance = Math.max(numberOf(means.balance), 0);
  const [held, closing] = isBuy
    ? [Math.max(position, 0), Math.max(-position, 0)]
    : [Math.max(-position, 0), Math.max(position, 0)];
  // Without funds nothing can be opened, also while the cost is unknown.
  const affordable = balance === 0 ? 0 : balance / cost;
  return Math.min(
    numberOf(product.position_size_limit) - held,
    Number(round(affordable + closing, 0, 'floor')),
  );
}
