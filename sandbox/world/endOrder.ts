/*
 * Ends an order as filled or cancelled: its final state is set first, then the same object moves
 * from the open list to the front of the past orders, and listeners hear of it last.
 */
import type { Order, TradingAccount } from './account';
import type { OrderReason } from './news';
import { publish, type World } from './world';

/** Takes a filled order off the account's list. */
export function closeOrder(world: World, account: TradingAccount, order: Order): void {
  order.state = 'closed';
  remove(world, account, order, null);
}

export function cancelOrder(
  world: World,
  account: TradingAccount,
  order: Order,
  cancellationReason: string,
  reason: OrderReason = order.state === 'pending' ? 'stop_cancel' : null,
): void {
  // The default for the reason reads the state at the call, before it is overwritten here.
  order.state = 'cancelled';
  order.cancellationReason = cancellationReason;
  remove(world, account, order, reason);
}

function remove(world: World, account: TradingAccount, order: Order, reason: OrderReason): void {
  order.updatedAt = world.market.now;
  account.orders.delete(order.id);
  account.pastOrders.unshift(order);
  publish(world, { kind: 'order', account, action: 'delete', order, reason });
}
