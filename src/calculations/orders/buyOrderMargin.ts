/*
 * Works out the margin that an isolated limit or market buy ties up. The order is screened first,
 * then priced by its type, valued by its notional type, divided by its leverage unless it is an
 * option, and rounded. Callers have to tell three results apart: null for an order that is not
 * covered, a number, and the text '0.00'.
 */
import { PLACE_ORDER_TYPE } from '@/config/constants/trading';
import { round } from '../format/precision';
import type { Numeric } from '../numeric';
import { isNotionalInverse } from '../products/instruments';
import type { MarkPrice } from '../records';
import { leverageOf } from './contractMargin';
import { isIsolatedMarginMode } from './marginModes';

interface OrderPriceInput {
  placeOrderType?: string | null;
  isOptionsContract?: boolean;
  isBuyMode?: boolean;
  markPriceObject?: MarkPrice | null;
  limitPrice?: Numeric | null;
}

interface BuyMarginInput extends OrderPriceInput {
  activeMarginMode?: string | null;
  contractValue?: Numeric | null;
  size?: Numeric | null;
  leverage?: Numeric | null;
  isReduceOnly?: boolean;
  notionalType?: string | null;
  /** Decimals of the settling asset. */
  precision?: number;
}

export const NOTHING_BLOCKED = '0.00';

/** What a plain buy blocks in isolated margin mode; null for every other order and mode. */
export function calculatePlaceOrderBuyMargin(input: BuyMarginInput): number | string | null {
  const { placeOrderType, isBuyMode, isOptionsContract } = input;
  const isPlain =
    placeOrderType === PLACE_ORDER_TYPE.LIMIT || placeOrderType === PLACE_ORDER_TYPE.MARKET;
  if (!isBuyMode || !isPlain || !isIsolatedMarginMode(input.activeMarginMode)) return null;
  // Comes after the screening, so a reduce-only sell or stop order still gives null.
  if (input.isReduceOnly) return NOTHING_BLOCKED;

  const price = Number(getPlaceOrderPriceByType(input));
  const units = Number(input.size ?? 0) * Number(input.contractValue ?? 0);
  // Without a price an inverse order divides by 0 and ends as '0.00' at the finite check, while a
  // vanilla one gives the number 0.
  const value = isNotionalInverse(input.notionalType) ? units / price : units * price;
  const margin = isOptionsContract ? value : value / leverageOf(input.leverage);
  return Number.isFinite(margin) ? Number(round(margin, input.precision ?? 2)) : NOTHING_BLOCKED;
}

/** The price that an order is reckoned at, as text; "0" for stop orders. */
export function getPlaceOrderPriceByType({
  placeOrderType,
  isOptionsContract,
  isBuyMode,
  markPriceObject,
  limitPrice,
}: OrderPriceInput): string {
  if (placeOrderType === PLACE_ORDER_TYPE.LIMIT) return textOf(limitPrice);
  if (placeOrderType !== PLACE_ORDER_TYPE.MARKET) return '0';
  // A market future uses the mark price on both sides; only options look at the side, a buy taking
  // the ask.
  if (!isOptionsContract) return textOf(markPriceObject?.mark_price);
  return textOf(isBuyMode ? markPriceObject?.best_ask : markPriceObject?.best_bid);
}

/**
 * A missing price has to become "0", because the text "undefined" would turn into NaN in the
 * caller.
 */
const textOf = (price?: Numeric | null) => String(price || 0);
