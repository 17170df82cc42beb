/*
 * Turns the bracket of an order into up to two waiting orders on the opposite side, stores them
 * with the account and announces each one. An order without a bracket adds nothing.
 */
import type { Order, TradingAccount } from './account';
import { opposite } from './contract';
import { nextId, publish, type World } from './world';

/** Guards what a filled order has opened by the stop loss and the take profit that came with it. */
export function placeBracket(world: World, account: TradingAccount, parent: Order): void {
  const { stopLoss, takeProfit } = parent.bracket ?? {};
  const legs = [
    { kind: 'stop_loss_order', prices: stopLoss },
    { kind: 'take_profit_order', prices: takeProfit },
  ] as const;
  for (const { kind, prices } of legs) {
    if (!prices) continue;
    const { now } = world.market;
    // A bought 10 gets legs that sell 10 and can only reduce. Without a limit a leg is a market
    // order once triggered.
    const order: Order = {
      id: nextId(world),
      contract: parent.contract,
      side: opposite(parent.side),
      size: parent.size,
      unfilled: parent.size,
      isMarket: prices.limit === undefined,
      limitPrice: prices.limit,
      stop: { kind, price: prices.price, trigger: 'last_traded_price' },
      reduceOnly: true,
      postOnly: false,
      timeInForce: 'gtc',
      isBracketLeg: true,
      state: 'pending',
      createdAt: now,
      updatedAt: now,
    };
    // Stored before it is published, so whoever hears of the order finds it in the account.
    account.orders.set(order.id, order);
    publish(world, { kind: 'order', account, action: 'create', order, reason: null });
  }
}
