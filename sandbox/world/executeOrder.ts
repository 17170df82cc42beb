/*
 * Brings orders and market offers together. An order that has just become active trades as taker,
 * while one already waiting trades as maker. Both paths leave money and position to fillOrder,
 * then close a finished order, place its bracket and refit the reduce-only orders of the contract.
 */
import type { Order, TradingAccount } from './account';
import { placeBracket } from './bracket';
import { cancelOrder, closeOrder } from './endOrder';
import { fillOrder } from './fillOrder';
import { takeFrom } from './orderBook';
import { fitReduceOnlyOrders } from './reduceOnly';
import { publish, type World } from './world';

/** Matches an order that has just become active; what stays unfilled rests or is given up. */
export function executeOrder(world: World, account: TradingAccount, order: Order): void {
  // Read before anything closes or lists the order; it decides whether listeners are told of a new
  // order or a changed one.
  const isKnown = account.orders.has(order.id);
  const offer = offerFor(world, order);
  const isAllOrNothing = order.timeInForce === 'fok';
  // A fok order for 10 with 6 on offer trades nothing and is cancelled below.
  if (offer && !(isAllOrNothing && offer.size < order.unfilled)) {
    fillOrder(world, account, order, { ...offer, role: 'taker' });
  }
  if (order.unfilled === 0) {
    closeOrder(world, account, order);
    placeBracket(world, account, order);
  } else if (order.isMarket) {
    cancelOrder(
      world,
      account,
      order,
      'order_size_exceed_available',
      'order_size_exceed_available',
    );
  } else if (order.timeInForce !== 'gtc') {
    cancelOrder(world, account, order, 'order_size_exceed_available', null);
  } else if (!isKnown) {
    account.orders.set(order.id, order);
    publish(world, { kind: 'order', account, action: 'create', order, reason: null });
  } else if (offer) {
    publish(world, { kind: 'order', account, action: 'update', order, reason: null });
  }
  // A fill may have changed the position, and with it what reduce-only orders can still reduce.
  fitReduceOnlyOrders(world, account, order.contract);
}

/** Fills a resting order at its own price once the market has come to it. */
export function matchRestingOrder(world: World, account: TradingAccount, order: Order): void {
  const offer = offerFor(world, order);
  if (!offer) return;
  fillRestingOrder(world, account, order, offer.size);
}

export function fillRestingOrder(
  world: World,
  account: TradingAccount,
  order: Order,
  size: number,
): void {
  fillOrder(world, account, order, { size, price: order.limitPrice ?? 0, role: 'maker' });
  if (order.unfilled > 0) {
    publish(world, { kind: 'order', account, action: 'update', order, reason: null });
  } else {
    closeOrder(world, account, order);
    placeBracket(world, account, order);
  }
  fitReduceOnlyOrders(world, account, order.contract);
}

/** Nothing is matched while a contract is in an auction or halted. */
function offerFor({ market }: World, { contract, side, unfilled, limitPrice }: Order) {
  // Without an offer, a new gtc limit order simply rests, while a market order is cancelled.
  if (contract.tradingStatus !== 'operational') return undefined;
  return takeFrom(market, contract, side, unfilled, limitPrice);
}
