import type { Order, TradingAccount } from './account';
import type { Contract } from './contract';
import { cancelOrder } from './endOrder';
import { publish, type World } from './world';

/** How much of an order could still reduce the position that it faces. */
export function reducible(account: TradingAccount, { contract, side }: Order): number {
  const size = account.positions.get(contract.id)?.size ?? 0;
  return side === 'sell' ? Math.max(size, 0) : Math.max(-size, 0);
}

/** Keeps reduce-only orders within a position that has just changed, and ends those without one. */
export function fitReduceOnlyOrders(
  world: World,
  account: TradingAccount,
  contract: Contract,
): void {
  for (const order of [...account.orders.values()]) {
    if (order.contract !== contract || !order.reduceOnly) continue;
    const room = reducible(account, order);
    if (room === 0) {
      const reason = order.isBracketLeg ? 'position_closed' : 'no_position_left_for_reduce_only';
      cancelOrder(world, account, order, reason);
    } else if (order.state === 'open' && order.unfilled > room) {
      order.size -= order.unfilled - room;
      order.unfilled = room;
      order.updatedAt = world.market.now;
      publish(world, { kind: 'order', account, action: 'update', order, reason: null });
    }
  }
}
