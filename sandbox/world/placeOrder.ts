/*
 * Takes orders from a request to the account's list or to execution, and lets their owner find,
 * withdraw or amend them. A new order is drafted, checked and only then numbered; an amended one
 * goes through the same check again. Stop orders wait as pending, the others go to executeOrder at
 * once. Refusals are thrown, and the money event comes last, when the order has been dealt with.
 */
import type { Order, TradingAccount } from './account';
import { checkNewOrder } from './checkOrder';
import { rounded } from './decimal';
import { cancelOrder } from './endOrder';
import { executeOrder } from './executeOrder';
import { Refusal } from './refusal';
import { isTriggered, watchedPrice } from './stops';
import { nextId, publish, type World } from './world';

export type NewOrder = Pick<Order, 'contract' | 'side' | 'size' | 'isMarket'> &
  Partial<
    Pick<
      Order,
      | 'limitPrice'
      | 'stop'
      | 'reduceOnly'
      | 'postOnly'
      | 'timeInForce'
      | 'bracket'
      | 'clientOrderId'
    >
  >;

/** Takes an order in: refuses it, lets it wait for its trigger, or brings it to the market. */
export function placeOrder(world: World, account: TradingAccount, wanted: NewOrder): Order {
  const order = draftOrder(world, wanted);
  checkNewOrder(world, account, order);
  if (order.stop) {
    // The trail is added with its sign: a watched price of 3300 and a trail of 50 put the stop at
    // 3350. A stop without a trail must not be triggered already.
    if (order.stop.trail) {
      order.stop.price = rounded(watchedPrice(world.market, order) + order.stop.trail);
    } else if (isTriggered(world.market, order)) {
      throw new Refusal('immediate_execution_stop_order');
    }
  }
  // Numbered only now, so an order refused above uses up no id.
  order.id = nextId(world);
  if (order.state === 'pending') {
    account.orders.set(order.id, order);
    publish(world, { kind: 'order', account, action: 'create', order, reason: null });
  } else {
    executeOrder(world, account, order);
  }
  publish(world, { kind: 'money', account });
  return order;
}

/** An order as it would be placed, without a number and not yet on any list. */
export function draftOrder({ market }: World, wanted: NewOrder): Order {
  // The stop is copied because placeOrder writes the trailing price into it, which would otherwise
  // change the caller's object.
  return {
    reduceOnly: false,
    postOnly: false,
    timeInForce: 'gtc',
    isBracketLeg: false,
    ...wanted,
    stop: wanted.stop && { ...wanted.stop },
    id: 0,
    unfilled: wanted.size,
    state: wanted.stop ? 'pending' : 'open',
    createdAt: market.now,
    updatedAt: market.now,
  };
}

export function findOrder(account: TradingAccount, id: number): Order {
  const order = account.orders.get(id);
  if (order) return order;
  const past = account.pastOrders.find((candidate) => candidate.id === id);
  // Only live orders are returned. A past one merely decides which refusal the caller gets.
  throw new Refusal(past?.state === 'closed' ? 'order_already_filled' : 'open_order_not_found');
}

export function withdrawOrder(world: World, account: TradingAccount, order: Order): void {
  cancelOrder(world, account, order, 'cancelled_by_user');
  publish(world, { kind: 'money', account });
}

export interface Amendment {
  size?: number;
  limitPrice?: number;
  stopPrice?: number;
  trail?: number;
}

/** Changes an order in place. One that could now trade does so at once. */
export function amendOrder(
  world: World,
  account: TradingAccount,
  order: Order,
  amendment: Amendment,
): void {
  // An amended size includes what has been filled. With 15 of 40 filled, a new size of 30 leaves
  // 15 to fill, and a new size of 15 is refused.
  const filled = rounded(order.size - order.unfilled);
  const size = amendment.size ?? order.size;
  const changed: Order = {
    ...order,
    size,
    unfilled: rounded(size - filled),
    limitPrice: amendment.limitPrice ?? order.limitPrice,
    stop: order.stop && {
      ...order.stop,
      price: amendment.stopPrice ?? order.stop.price,
      trail: amendment.trail ?? order.stop.trail,
    },
  };
  if (changed.unfilled <= 0) throw new Refusal('order_already_filled');
  // The old form must not count beside the new one.
  account.orders.delete(order.id);
  try {
    checkNewOrder(world, account, changed);
    if (changed.state === 'pending' && isTriggered(world.market, changed)) {
      throw new Refusal('immediate_execution_stop_order');
    }
  } catch (error) {
    // A refused amendment puts the untouched old order back, so the account doesn't lose it.
    account.orders.set(order.id, order);
    throw error;
  }
  // Written into the same object, so whoever holds this order sees the new values.
  Object.assign(order, changed, { updatedAt: world.market.now });
  account.orders.set(order.id, order);
  const reason = order.state === 'pending' ? 'stop_update' : null;
  publish(world, { kind: 'order', account, action: 'update', order, reason });
  if (order.state === 'open') executeOrder(world, account, order);
  publish(world, { kind: 'money', account });
}
