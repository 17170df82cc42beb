import type { Order, TradingAccount } from './account';
import { checkTriggeredOrder } from './checkOrder';
import { rounded } from './decimal';
import { cancelOrder } from './endOrder';
import { executeOrder } from './executeOrder';
import { type Market, markPrice, spotPrice } from './market';
import { Refusal } from './refusal';
import { publish, type World } from './world';

/** The price that a waiting order watches. */
export function watchedPrice(market: Market, { contract, stop }: Order): number {
  if (stop?.trigger === 'spot_price') return spotPrice(market, contract);
  const mark = markPrice(market, contract);
  return stop?.trigger === 'last_traded_price' ? (contract.day.close ?? mark) : mark;
}

export function isTriggered(market: Market, order: Order): boolean {
  if (!order.stop) return false;
  const price = watchedPrice(market, order);
  // A stop sells when the price falls; taking profit sells when it rises. Buying is the mirror.
  const waitsForFall = (order.side === 'sell') === (order.stop.kind === 'stop_loss_order');
  return waitsForFall ? price <= order.stop.price : price >= order.stop.price;
}

/** Moves the stop price of a trailing order along with a market that runs its way. */
export function trail(world: World, account: TradingAccount, order: Order): void {
  const { stop, side } = order;
  if (!stop?.trail) return;
  const candidate = rounded(watchedPrice(world.market, order) + stop.trail);
  const isCloser = side === 'sell' ? candidate > stop.price : candidate < stop.price;
  if (!isCloser) return;
  stop.price = candidate;
  order.updatedAt = world.market.now;
  publish(world, { kind: 'order', account, action: 'update', order, reason: 'stop_update' });
}

/** Turns a waiting order into an active one, unless the account can no longer carry it. */
export function triggerOrder(world: World, account: TradingAccount, order: Order): void {
  try {
    checkTriggeredOrder(world, account, order);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    cancelOrder(world, account, order, error.code, 'stop_cancel');
    return;
  }
  order.state = 'open';
  order.updatedAt = world.market.now;
  // "delete" takes the order off the waiting ones; the reason puts it among the open ones.
  publish(world, { kind: 'order', account, action: 'delete', order, reason: 'stop_trigger' });
  executeOrder(world, account, order);
}
