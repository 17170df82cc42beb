/*
 * Builds a plain-text summary of an order from its payload and a few terms of the form. Spot and
 * contracts take separate paths: spot names an amount of an asset, contracts name a count and a
 * price.
 */
import { convertExponentialToDecimal } from '@/calculations/format/precision';
import { isSpot } from '@/calculations/products/instruments';
import {
  ORDER_TYPE,
  PLACE_ORDER_TYPE,
  type PlaceOrderType,
  SIDE,
} from '@/config/constants/trading';
import type { OrderPayload } from '@/data/api/trading/orderPayload';

interface OrderLineTerms {
  contractType?: string;
  symbol?: string;
  placeOrderType: PlaceOrderType;
  /** What the user typed, in the quoting asset when `isQuoteAsset`. */
  quantity: string;
  isQuoteAsset: boolean;
  underlyingAssetSymbol?: string;
  quotingAssetSymbol?: string;
}

/** The order in one line, in English everywhere. */
export function getOrderLine(order: OrderPayload, terms: OrderLineTerms): string {
  const isMarketOrder = order.order_type === ORDER_TYPE.MARKET;
  if (isSpot(terms.contractType)) {
    const { quotingAssetSymbol, underlyingAssetSymbol } = terms;
    // An amount typed in the quoting asset is repeated as typed; otherwise the size of the payload
    // is shown, without an exponent.
    const amount = terms.isQuoteAsset
      ? `${terms.quantity} ${quotingAssetSymbol} worth of`
      : `${convertExponentialToDecimal(order.size)} `;
    const kind = isMarketOrder ? 'Market Order ' : `Limit Order ${quotingAssetSymbol}`;
    return `${amount} ${underlyingAssetSymbol} at ${kind}`;
  }
  // The plural carries its own space, so two contracts read "2  contracts  of" with a double space
  // that the tests expect.
  const plural = Number(order.size) > 1 ? 's ' : '';
  const price = isMarketOrder ? 'Market' : limitPriceText(order, terms.placeOrderType);
  return `${order.size}  contract${plural} of ${terms.symbol} at ${price}`;
}

function limitPriceText(order: OrderPayload, placeOrderType: PlaceOrderType): string {
  const isStop = placeOrderType === PLACE_ORDER_TYPE.STOP_LIMIT;
  // A plain limit buy fills at its price or lower, a sell at its price or higher. A stop-limit
  // turns both round: a buy gives true === true, hence ">=".
  const sign = (order.side === SIDE.BUY) === isStop ? '>=' : '<=';
  return `${sign} ${order.limit_price} ${order.post_only === 'true' ? '(post-only)' : ''}`;
}
