/*
 * Checks the parameters of limit and market orders, both extending one base whose size may be
 * negative but not zero.
 */
import { z } from 'zod';
import { ORDER_TYPE, SIDE, TIME_IN_FORCE } from '../constants/trading';

const orderParams = z.object({
  cancelOrdersAccepted: z.enum(['true', 'false']),
  productId: z.number(),
  reduceOnly: z.boolean(),
  side: z.enum(SIDE),
  size: z.number().refine((size) => size !== 0, 'Quantity cannot be empty'),
});

export const limitOrderParamsSchema = orderParams.extend({
  limitPrice: z.string().min(1, 'Price cannot be empty'),
  orderType: z.literal(ORDER_TYPE.LIMIT),
  timeInForce: z.enum(TIME_IN_FORCE),
});

/**
 * Being strict, it refuses a key such as timeInForce, where the limit schema drops unknown ones.
 */
export const marketOrderParamsSchema = orderParams
  .extend({ orderType: z.literal(ORDER_TYPE.MARKET) })
  .strict();
