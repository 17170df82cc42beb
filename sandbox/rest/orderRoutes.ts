/*
 * Takes, changes, cancels and lists a user's orders, and lists the fills. Request bodies are
 * checked by the schemas first, then turned into the form the trading functions take, and the
 * outcome is written back as a record. The handlers work on the account that forUser has put in
 * the request context. Placing an order and estimating its margin share the same schema and
 * conversion, so both read a body alike.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { orderRecord } from '../records/accountRecords';
import type { Bracket, TradingAccount } from '../world/account';
import { additionalMargin } from '../world/checkOrder';
import { opposite } from '../world/contract';
import { decimalText } from '../world/decimal';
import { cancelOrder } from '../world/endOrder';
import { contractById } from '../world/market';
import {
  amendOrder,
  draftOrder,
  findOrder,
  type NewOrder,
  placeOrder,
  withdrawOrder,
} from '../world/placeOrder';
import { Refusal } from '../world/refusal';
import { isoTime } from '../world/times';
import { publish, type World } from '../world/world';
import { decimal, flag, page, readBody, reply, type Topic, type UserEnv } from './topic';

/**
 * Only the shape is checked here. The schema does not tie fields to one another, such as a limit
 * price to a limit order; the conversion in newOrder decides which of them count.
 */
const orderBody = z.object({
  product_id: z.number().int(),
  side: z.enum(['buy', 'sell']),
  size: decimal,
  order_type: z.enum(['limit_order', 'market_order']),
  limit_price: decimal.optional(),
  stop_order_type: z.enum(['stop_loss_order', 'take_profit_order']).optional(),
  stop_price: decimal.optional(),
  stop_trigger_method: z
    .enum(['mark_price', 'last_traded_price', 'spot_price'])
    .default('last_traded_price'),
  trail_amount: decimal.optional(),
  reduce_only: flag.default(false),
  post_only: flag.default(false),
  time_in_force: z.enum(['gtc', 'ioc', 'fok']).default('gtc'),
  client_order_id: z.string().optional(),
  bracket_stop_loss_price: decimal.optional(),
  bracket_stop_loss_limit_price: decimal.optional(),
  bracket_take_profit_price: decimal.optional(),
  bracket_take_profit_limit_price: decimal.optional(),
  /** Sent when a position is closed: orders that would reduce it make room. */
  cancel_orders_accepted: flag.default(false),
});

/**
 * Apart from the id, a field left out reaches amendOrder as undefined.
 */
const amendmentBody = z.object({
  id: z.number().int(),
  size: decimal.optional(),
  limit_price: decimal.optional(),
  stop_price: decimal.optional(),
  trail_amount: decimal.optional(),
});

/**
 * Both flags default to true, so a body without them cancels limit and stop orders alike.
 */
const cancelAllBody = z.object({
  cancel_limit_orders: flag.default(true),
  cancel_stop_orders: flag.default(true),
  contract_types: z.string().optional(),
  product_id: z.number().int().optional(),
});

export function orderRoutes({ world, forUser }: Topic) {
  return new Hono<UserEnv>()
    .post('/v2/orders', forUser, async (c) => {
      const body = await readBody(c, orderBody);
      const account = c.get('account');
      // Built before anything is cancelled, so an unknown product is refused while the account's
      // orders are still untouched.
      const order = newOrder(world, body);
      // Must come before placeOrder, which then meets the account without the orders that were in
      // the way.
      if (body.cancel_orders_accepted) cancelClosingOrders(world, account, order);
      return reply(c, orderRecord(placeOrder(world, account, order)));
    })
    .put('/v2/orders', forUser, async (c) => {
      const body = await readBody(c, amendmentBody);
      const account = c.get('account');
      // Looked up in the caller's own account, not among the orders of all users.
      const order = findOrder(account, body.id);
      amendOrder(world, account, order, {
        size: body.size,
        limitPrice: body.limit_price,
        stopPrice: body.stop_price,
        trail: body.trail_amount,
      });
      // The reply is made from the object found above, so it relies on amendOrder having changed
      // that object itself.
      return reply(c, orderRecord(order));
    })
    .delete('/v2/orders', forUser, async (c) => {
      const { id } = await readBody(c, z.object({ id: z.number().int() }));
      const account = c.get('account');
      const order = findOrder(account, id);
      withdrawOrder(world, account, order);
      return reply(c, orderRecord(order));
    })
    .delete('/v2/orders/all', forUser, async (c) => {
      const body = await readBody(c, cancelAllBody);
      const account = c.get('account');
      // A comma-separated list, so "futures,move_options" selects two types. When it is missing,
      // the type does not restrict anything.
      const types = body.contract_types?.split(',');
      // Loops over a copy, since withdrawing orders may change the map during the loop.
      for (const order of [...account.orders.values()]) {
        // A pending order falls under the stop flag and an order in any other state under the
        // limit flag. With cancel_stop_orders false, for example, pending orders stay and the
        // others go. The type and product conditions must hold as well.
        const isWanted =
          (order.state === 'pending' ? body.cancel_stop_orders : body.cancel_limit_orders) &&
          (!types || types.includes(order.contract.type)) &&
          (body.product_id === undefined || order.contract.id === body.product_id);
        if (isWanted) withdrawOrder(world, account, order);
      }
      return reply(c, {});
    })
    .post('/v2/orders/estimate_margin', forUser, async (c) => {
      // The draft goes through the same conversion as a real order but is not passed to
      // placeOrder.
      const draft = draftOrder(world, newOrder(world, await readBody(c, orderBody)));
      const account = c.get('account');
      // A blocked account may still ask about an order that only reduces a position.
      if (account.tradingBlock && !draft.reduceOnly) throw new Refusal(account.tradingBlock);
      return reply(c, {
        additional_required_margin: decimalText(additionalMargin(world.market, account, draft)),
      });
    })
    .get('/v2/orders', forUser, (c) => {
      // Without the parameter, both resting orders and stops that wait for their trigger are
      // listed.
      const states = (c.req.query('states') ?? 'open,pending').split(',');
      // The map's values are copied into an array, which is then sorted with the latest change
      // first. Paging comes after this, so the pages follow the same order.
      const orders = [...c.get('account').orders.values()]
        .filter(({ state }) => states.includes(state))
        .sort((a, b) => b.updatedAt - a.updatedAt);
      const { items, meta } = page(c, orders);
      return reply(c, items.map(orderRecord), meta);
    })
    .get('/v2/orders/history', forUser, (c) => {
      // Served in the order in which the account keeps them; no sorting happens here.
      const { items, meta } = page(c, c.get('account').pastOrders);
      return reply(c, items.map(orderRecord), meta);
    })
    .get('/v2/fills', forUser, (c) => {
      const { items, meta } = page(c, c.get('account').fills);
      // Product and side are not taken from the fill itself but from the order it belongs to.
      const fills = items.map(({ id, order, size, price, fee, role, at }) => ({
        id,
        order_id: order.id,
        product_id: order.contract.id,
        product_symbol: order.contract.symbol,
        side: order.side,
        size,
        price: decimalText(price),
        commission: decimalText(fee),
        role,
        created_at: isoTime(at),
      }));
      return reply(c, fills, meta);
    });
}

/**
 * Converts a checked body into the order form shared by placing and estimating. It changes nothing
 * in the world and refuses a product that the market does not have.
 */
function newOrder({ market }: World, body: z.output<typeof orderBody>): NewOrder {
  const contract = contractById(market, body.product_id);
  if (!contract) throw new Refusal('product_not_found', undefined, 404);
  const stopLoss = body.bracket_stop_loss_price;
  const takeProfit = body.bracket_take_profit_price;
  // The bracket object is present even when neither leg is set. A leg exists only if its trigger
  // price was sent: a stop loss of 95 with limit 94 becomes { price: 95, limit: 94 }, whereas a
  // limit alone is dropped.
  const bracket: Bracket = {
    stopLoss:
      stopLoss === undefined
        ? undefined
        : { price: stopLoss, limit: body.bracket_stop_loss_limit_price },
    takeProfit:
      takeProfit === undefined
        ? undefined
        : { price: takeProfit, limit: body.bracket_take_profit_limit_price },
  };
  // A limit price sent with a market order is ignored. The stop part exists only when a stop type
  // was sent, and its price is 0 if none came with it.
  return {
    contract,
    side: body.side,
    size: body.size,
    isMarket: body.order_type === 'market_order',
    limitPrice: body.order_type === 'limit_order' ? body.limit_price : undefined,
    stop: body.stop_order_type && {
      kind: body.stop_order_type,
      price: body.stop_price ?? 0,
      trigger: body.stop_trigger_method,
      trail: body.trail_amount,
    },
    reduceOnly: body.reduce_only,
    postOnly: body.post_only,
    timeInForce: body.time_in_force,
    bracket,
    clientOrderId: body.client_order_id,
  };
}

/**
 * Clears the way for an order that closes a position, and refuses when the account holds no
 * position in that contract. Orders on other contracts are left alone.
 */
function cancelClosingOrders(world: World, account: TradingAccount, order: NewOrder): void {
  const position = account.positions.get(order.contract.id);
  if (!position) throw new Refusal('no_open_position');
  // The sign of the size tells the direction: a position of 5 was bought and is closed by selling,
  // one of -5 by buying.
  const closingSide = opposite(position.size > 0 ? 'buy' : 'sell');
  for (const own of [...account.orders.values()]) {
    // Pending stops stay in place, as only the open state matches. Contracts are compared by
    // identity, which needs both orders to hold the market's own object.
    if (own.contract === order.contract && own.side === closingSide && own.state === 'open') {
      cancelOrder(world, account, own, 'cancelled_by_user');
    }
  }
  // Published once after the loop rather than for each order, and also when no order matched.
  publish(world, { kind: 'money', account });
}
