/*
 * Works out the rows and figures that tell a user what a contract order is worth and what it
 * leaves behind. The order is first given a sign and, when reduce-only, cut to the position; that
 * one size then feeds the margin, the liquidation price and the net position. The functions keep
 * no state: contract, position and prices come in as arguments, and the translator supplies the
 * labels.
 */
import type { TFunction } from 'i18next';
import { roundByTickOrContractSize, toFixed } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { calculatePositionAndLiquidationPrice } from '@/calculations/orders/liquidationPrice';
import { calculateOrderValueByContractType } from '@/calculations/orders/orderEstimates';
import { calculateMargin } from '@/calculations/orders/orderMargin';
import { isOptions } from '@/calculations/products/instruments';
import type { Position } from '@/calculations/records';
import { DEFAULT_PRECISION, SIDE } from '@/config/constants/trading';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import type { ConfirmationRow } from './confirmationInfo';
import { getOrderValueTitle } from './getOrderValueTitle';
import type { TradedContract } from './useTradedContract';

export function orderValueRow(
  t: TFunction,
  contract: TradedContract,
  size: Numeric,
  price: Numeric,
): ConfirmationRow {
  // Price and size come after the spread so that the order's own values win. For a linear contract
  // of 0.001, 100 contracts at 96000 are worth 100 × 0.001 × 96000 = 9600.
  const value = calculateOrderValueByContractType(contract.contractType, {
    ...contract,
    price,
    size,
  });
  // Options state their amount in the underlying, rounded by the contract value (50 contracts of
  // 0.001 BTC read "0.050 BTC"); other types use the settling currency and its precision.
  return {
    id: 'orderValue',
    label: getOrderValueTitle(t, contract.contractType),
    value: isOptions(contract.contractType)
      ? `${roundByTickOrContractSize(value, contract.contractValue ?? DEFAULT_PRECISION)} ${contract.underlying.symbol}`
      : `${toFixed(value, contract.settling.precision)} ${contract.settling.symbol}`,
  };
}

/** The position once the order has filled at the price, and where it would be liquidated. */
export function estimatePosition(
  contract: TradedContract,
  position: Position | undefined,
  order: OrderPayload,
  terms: { price: Numeric; leverage?: Numeric; spotPrice?: Numeric },
) {
  // Margin and liquidation must both start from this signed size, or they would describe different
  // fills.
  const size = signedSize(order, position);
  // What it needs alone: the position does not profit from other orders that rest.
  const margin = calculateMargin({
    ...contract,
    ...terms,
    limitPrice: terms.price,
    side: order.side,
    size,
  });
  // Without a position the entry price falls back to 1, while margin and size stay undefined.
  const { liquidationPrice, resultingPosition } = calculatePositionAndLiquidationPrice(
    contract.contractType,
    contract.notionalType,
    { entry_price: position?.entry_price ?? 1, margin: position?.margin, size: position?.size },
    { margin, price: terms.price, size },
    {
      contractValue: contract.contractValue,
      maintainenceMargin: contract.maintenanceMargin,
      spotPrice: terms.spotPrice,
    },
  );
  return { liquidationPrice, netPosition: resultingPosition.netPosition };
}

/** Below 0 for a sell. The exchange cuts off what a reduce-only order has beyond the position. */
function signedSize(order: OrderPayload, position: Position | undefined): number {
  const size = numberOf(order.size) * (order.side === SIDE.SELL ? -1 : 1);
  if (order.reduce_only !== 'true') return size;
  // Needs the sign of the position: above 0 is long, below 0 is short.
  const held = numberOf(position?.size);
  // A product of 0 or more means no position, or an order on the same side as it, so there is
  // nothing to reduce.
  if (size * held >= 0) return 0;
  // Selling 100 out of 20 gives -20 and closes the position exactly; selling 19 out of 20 stays
  // -19.
  return Math.abs(size) > Math.abs(held) ? -held : size;
}

export function positionSizeRow(t: TFunction, netPosition: number): ConfirmationRow {
  // The rounded count also goes to the translation, which picks the singular or plural from it.
  const count = Math.round(netPosition);
  return {
    id: 'positionSize',
    label: t('trade:posSizeAfterExec'),
    value: `${count} ${t('trade:contract', { count })}`,
  };
}
