/*
 * Builds the checks of the order forms, one builder for each kind of order. The market order holds
 * the fields that all kinds share, and the others extend it with prices, stop settings or flags,
 * so a change to it reaches every one of them. Sizes and prices go through helpers that take their
 * messages from the translate function.
 */
import { z } from 'zod';
import { ORDER_TYPE, SIDE, STOP_ORDER_TYPE, STOP_TRIGGER_METHOD } from '../constants/trading';
import { isNaNum } from '../values/valueTests';
import { message, messageWhenMissing, type Translate } from './message';

/**
 * A boolean is refused; the form has to hold the text.
 */
const flag = z.enum(['true', 'false']);

/** A size in whole contracts, or for spot in the asset, where less than one is fine. */
function orderSize(t: Translate, isSpot: boolean) {
  // This message answers an undefined size, the next one a number below the limit; both use the
  // same text.
  const size = z.number(messageWhenMissing(t, 'errors:trade.enterQty'));
  const tooSmall = message(t, 'errors:trade.enterQty');
  // Text is parsed before the number is checked, so "12abc" counts as 12. A size of 0.5 passes for
  // spot, where it must be above 0, and fails otherwise, where it must be at least 1.
  return z.preprocess(
    (value) => (typeof value === 'string' ? Number.parseFloat(value) : value),
    isSpot ? size.gt(0, tooSmall) : size.min(1, tooSmall),
  );
}

/** What is typed freely, with a comma for example, could be read as another price. */
const price = (t: Translate, key: string) =>
  z.string(messageWhenMissing(t, key)).refine((text) => !isNaNum(text), message(t, key));

const limitPrice = (t: Translate) => price(t, 'errors:trade.enterLimit');

export const marketOrderSchema = (t: Translate, isSpot: boolean) =>
  z.object({
    order_type: z.enum(ORDER_TYPE),
    product_id: z.number(),
    reduce_only: flag,
    side: z.enum(SIDE),
    size: orderSize(t, isSpot),
  });

export const limitOrderSchema = (t: Translate, isSpot: boolean) =>
  marketOrderSchema(t, isSpot).extend({
    limit_price: limitPrice(t),
    post_only: flag,
    time_in_force: z.string(),
  });

export const stopLimitOrderSchema = (t: Translate, isSpot: boolean) =>
  marketOrderSchema(t, isSpot).extend({
    limit_price: limitPrice(t),
    stop_order_type: z.enum(STOP_ORDER_TYPE),
    stop_price: price(t, 'errors:trade.enterStopPrice'),
    stop_trigger_method: z.enum(STOP_TRIGGER_METHOD),
  });

/**
 * The close_on_trigger flag may be absent, but when present it must be one of the two texts.
 */
export const stopMarketOrderSchema = (t: Translate, isSpot: boolean) =>
  marketOrderSchema(t, isSpot).extend({
    close_on_trigger: flag.optional(),
    stop_order_type: z.enum(STOP_ORDER_TYPE),
    stop_price: price(t, 'errors:trade.enterStopPrice'),
    stop_trigger_method: z.enum(STOP_TRIGGER_METHOD),
  });

/**
 * Has the same fields as the stop-limit order; the difference is the message for stop_price.
 */
export const takeProfitLimitOrderSchema = (t: Translate, isSpot: boolean) =>
  marketOrderSchema(t, isSpot).extend({
    limit_price: limitPrice(t),
    stop_order_type: z.enum(STOP_ORDER_TYPE),
    stop_price: price(t, 'errors:trade.enterTriggerPrice'),
    stop_trigger_method: z.enum(STOP_TRIGGER_METHOD),
  });

export const takeProfitMarketOrderSchema = (t: Translate, isSpot: boolean) =>
  marketOrderSchema(t, isSpot).extend({
    stop_order_type: z.enum(STOP_ORDER_TYPE),
    stop_price: price(t, 'errors:trade.enterTriggerPrice'),
    stop_trigger_method: z.enum(STOP_TRIGGER_METHOD),
  });

/**
 * Asks for a trail amount where the other stop orders ask for a stop price.
 */
export const trailStopOrderSchema = (t: Translate, isSpot: boolean) =>
  marketOrderSchema(t, isSpot).extend({
    close_on_trigger: flag.optional(),
    stop_order_type: z.enum(STOP_ORDER_TYPE),
    stop_trigger_method: z.enum(STOP_TRIGGER_METHOD),
    trail_amount: price(t, 'errors:trade.enterTrailAmt'),
  });
