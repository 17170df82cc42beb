/*
 * Decides whether an order may go to the market, and throws a Refusal with a code at the first
 * check that fails; returning normally means it passed. Form, account and contract status come
 * before anything that depends on the book, the position or the balance. A pending stop leaves
 * after those early checks and meets size and funds at its trigger. The order itself is changed in
 * one place, where a reduce-only size is cut, so that step has to come before those that read the
 * size.
 */
import { leverageOf, type Order, type TradingAccount } from './account';
import { type Contract, isFuture, isOption, opposite, SPOT_ORDER_VALUE } from './contract';
import { allowedNotional, notional } from './contractValue';
import { decimalText, isMultipleOf, rounded } from './decimal';
import { feeOf } from './fees';
import {
  availableForPremiums,
  fundsOf,
  orderMargin,
  portfolioMargins,
  restingOrders,
  sum,
} from './margins';
import { type Market, markPrice } from './market';
import { takeFrom } from './orderBook';
import { portfolioRisk } from './portfolioRisk';
import { reducible } from './reduceOnly';
import { Refusal } from './refusal';
import type { World } from './world';

const MOST_ORDERS = 50;

/** Turns down an order that may not reach the market, with the code of the first reason. */
export function checkNewOrder(world: World, account: TradingAccount, order: Order): void {
  checkForm(order);
  checkRight(account, order);
  checkMarket(order);
  // Waiting stops count too, as they sit in the same map.
  if (account.orders.size >= MOST_ORDERS) {
    throw new Refusal('max_orders_count_exceeded', { limit: MOST_ORDERS });
  }
  if (order.state === 'pending') {
    // How much is left to reduce is only known at the trigger.
    if (order.reduceOnly && !reducible(account, order)) {
      throw new Refusal('no_position_for_reduce_only');
    }
    return;
  }
  if (order.reduceOnly) checkReduction(account, order);
  checkMatching(world, account, order);
  if (order.contract.type === 'spot') checkValue(world.market, order);
  checkSize(account, order);
  checkFunds(world.market, account, order);
}

/** The checks that a stop order has left until its trigger. */
export function checkTriggeredOrder(world: World, account: TradingAccount, order: Order): void {
  if (order.reduceOnly) checkReduction(account, order);
  if (order.isMarket) checkLiquidity(world.market, order);
  checkSize(account, order);
  checkFunds(world.market, account, order);
}

function checkForm({ contract, size, limitPrice, stop, isMarket }: Order): void {
  const faults: { message: string; param: string }[] = [];
  const isWhole = contract.type === 'spot' || Number.isInteger(size);
  if (!(size > 0) || !isWhole) faults.push({ message: 'Invalid size', param: 'size' });
  const isPrice = (price: number) => price > 0 && isMultipleOf(price, contract.tickSize);
  // A missing limit price counts as 0 and fails like a wrong one. With a tick of 0.5, 100.5 passes
  // and 100.25 does not.
  if (!isMarket && !isPrice(limitPrice ?? 0)) {
    faults.push({ message: 'Not a multiple of the tick size', param: 'limit_price' });
  }
  if (stop && stop.trail === undefined && !isPrice(stop.price)) {
    faults.push({ message: 'Not a multiple of the tick size', param: 'stop_price' });
  }
  if (faults.length > 0) throw new Refusal('bad_schema', { schema_errors: faults });
}

function checkRight({ tradingBlock }: TradingAccount, { reduceOnly }: Order): void {
  // The block itself is the refusal code. Reduce-only orders pass, so a blocked account can still
  // get out of its positions.
  if (tradingBlock && !reduceOnly) throw new Refusal(tradingBlock);
}

function checkMarket({ contract, isMarket, postOnly }: Order): void {
  if (contract.state === 'expired') throw new Refusal('contract_expired');
  switch (contract.tradingStatus) {
    case 'halted':
      throw new Refusal('market_disrupted');
    case 'disrupted_cancel_only':
      throw new Refusal('market_disrupted_cancel_only_mode');
    case 'disrupted_post_only':
      if (isMarket || !postOnly) throw new Refusal('market_disrupted_post_only_mode');
  }
}

/**
 * With 10 to reduce and 4 promised to resting reduce-only orders, a new order for 8 has 2 cut off
 * and goes on with 6.
 */
function checkReduction(account: TradingAccount, order: Order): void {
  const room = reducible(account, order);
  if (room === 0) throw new Refusal('no_position_for_reduce_only');
  const promised = sum(
    restingOrders(account).filter(
      ({ contract, side, reduceOnly }) =>
        reduceOnly && contract === order.contract && side === order.side,
    ),
    ({ unfilled }) => unfilled,
  );
  if (room <= promised) throw new Refusal('no_position_left_for_reduce_only');
  // What would go beyond the position is cut off.
  const excess = Math.max(rounded(order.unfilled - (room - promised)), 0);
  // Both fall by the same amount, because the filled part is taken as size minus unfilled.
  order.size -= excess;
  order.unfilled -= excess;
}

function checkMatching({ market }: World, account: TradingAccount, order: Order): void {
  const { contract, side, limitPrice } = order;
  if (order.isMarket) checkLiquidity(market, order);
  if (limitPrice === undefined) return;
  // An account must not trade with itself: its resting sell at 100 stops a buy at 100 or above,
  // but not one at 99.
  const crosses = (own: Order) =>
    own.contract === contract &&
    own.side === opposite(side) &&
    own.limitPrice !== undefined &&
    (side === 'buy' ? own.limitPrice <= limitPrice : own.limitPrice >= limitPrice);
  if (restingOrders(account).some(crosses)) throw new Refusal('overlapping_buy_sell_orders');
  const isAuction = contract.tradingStatus === 'disrupted_post_only';
  // Nothing is matched in the post-only trading status, so a price that crosses the book cannot
  // execute at once there.
  if (order.postOnly && !isAuction && takeFrom(market, contract, side, order.size, limitPrice)) {
    throw new Refusal('immediate_execution_post_only');
  }
}

function checkLiquidity(market: Market, { contract, side, size }: Order): void {
  if (!takeFrom(market, contract, side, size)) throw new Refusal('no_liquidity_for_market_order');
}

function checkValue(market: Market, order: Order): void {
  const value = order.size * expectedPrice(market, order);
  if (value < SPOT_ORDER_VALUE.least) throw new Refusal('less_than_order_min_size');
  if (value > SPOT_ORDER_VALUE.most) throw new Refusal('order_max_size_exceeded');
}

/** Position, open orders and the new order together must stay within the product's limits. */
function checkSize(account: TradingAccount, order: Order): void {
  const { contract, side, size, reduceOnly } = order;
  if (reduceOnly) return;
  const held = account.positions.get(contract.id)?.size ?? 0;
  const ordered = sum(
    restingOrders(account).filter(
      (own) => own.contract === contract && own.side === side && own.id !== order.id,
    ),
    ({ unfilled }) => unfilled,
  );
  // A position uses up room on its own side and adds it on the other. With a limit of 100, a long
  // of 30 and 20 already ordered on the same side, a buy may have 50 and a sell 110.
  const room = Math.max(limitOf(account, contract) - ordered - (side === 'buy' ? held : -held), 0);
  if (size > room) {
    throw new Refusal('risk_limits_breached', { max_allowed_order_size: Math.floor(room) });
  }
}

function limitOf(account: TradingAccount, contract: Contract): number {
  if (!isFuture(contract)) return contract.sizeLimit;
  const { day } = contract;
  // If 200,000 may be held at the chosen leverage and one contract is worth 50, this gives 4,000
  // contracts. The opening price stands in while there is no last trade.
  const atLeverage =
    allowedNotional(contract, leverageOf(account, contract)) /
    notional(contract, 1, day.close ?? day.open);
  return Math.min(contract.sizeLimit, atLeverage);
}

function checkFunds(market: Market, account: TradingAccount, order: Order): void {
  const { contract, side } = order;
  const asset =
    contract.type === 'spot' && side === 'sell' ? contract.underlying : contract.settling;
  const isPremium = account.marginMode === 'cross' && isOption(contract) && side === 'buy';
  const available = isPremium
    ? availableForPremiums(market, account)
    : fundsOf(market, account, asset).available;
  const needed = fundsNeeded(market, account, order);
  // An order that needs nothing, or frees margin, passes even with a balance below zero. Needing
  // 20 with 12.5 available reports 7.5 as missing.
  if (needed > 0 && needed > available) {
    throw new Refusal('insufficient_margin', {
      available_balance: decimalText(Math.max(available, 0)),
      required_additional_balance: decimalText(rounded(needed - Math.max(available, 0))),
    });
  }
}

/** What an order takes from the available balance: margin or premium, and the fee. */
function fundsNeeded(market: Market, account: TradingAccount, order: Order): number {
  const { contract, side, size } = order;
  const price = expectedPrice(market, order);
  if (contract.type === 'spot') return side === 'sell' ? size : rounded(size * price);
  const { fee } = feeOf(market, account, { contract, side, size, price, role: 'taker' });
  const credit = account.wallets.get(contract.settling)?.feeCredit ?? 0;
  // Credit offsets the fee only, not the margin: a margin of 40 with a fee of 3 and a credit of 5
  // needs 40.
  return rounded(additionalMargin(market, account, order) + Math.max(fee - credit, 0));
}

/** Margin, or premium, that an order needs on top of what the account has for the others. */
export function additionalMargin(market: Market, account: TradingAccount, order: Order): number {
  // Portfolio margin covers only what settles in USD. Otherwise a copy of the order carries the
  // expected price, so that a market order has one to reckon with.
  return account.marginMode === 'portfolio' && order.contract.settling === 'USD'
    ? additionalPortfolioMargin(market, account, order)
    : additionalOwnMargin(market, account, {
        ...order,
        limitPrice: expectedPrice(market, order),
      });
}

function additionalOwnMargin(market: Market, account: TradingAccount, order: Order): number {
  const { contract, side, unfilled, limitPrice = 0 } = order;
  const resting = restingOrders(account).filter(
    (own) => own.contract === contract && own.id !== order.id,
  );
  // Charges only the difference that the order makes, so that what the others on this contract tie
  // up is not charged again.
  const before = orderMargin(market, account, contract, resting);
  const after = orderMargin(market, account, contract, [...resting, order]);
  const position = account.positions.get(contract.id);
  if (!position || !isOption(contract) || side !== 'buy' || position.size > 0)
    return after - before;
  // Buying back a sold option gives its margin free, but has to be paid for. An order for more than
  // that is charged whole already.
  const isCovered = unfilled <= -position.size;
  // From a short of 10 with a margin of 50, buying back 4 frees 20. The premium for those 4 is
  // added in turn, so the result can be negative.
  const freed = isCovered ? (position.margin * unfilled) / -position.size : position.margin;
  const premium = isCovered ? notional(contract, unfilled, limitPrice) : 0;
  return after - before + premium - freed;
}

/**
 * Treats the unfilled part of each order as if it were held. If positions take 500 and orders 100,
 * a joint risk of 650 needs 50 more; at 550 the result is 0, so a hedge gives nothing back.
 */
function additionalPortfolioMargin(market: Market, account: TradingAccount, order: Order): number {
  const { positionMargin, orderMargin: ordersNow } = portfolioMargins(market, account);
  const holding = (own: Order) => ({
    contract: own.contract,
    size: own.side === 'buy' ? own.unfilled : -own.unfilled,
    entryPrice: own.limitPrice ?? 0,
  });
  const orders = [...restingOrders(account).filter(({ id }) => id !== order.id), order];
  const together = portfolioRisk(market, [...account.positions.values(), ...orders.map(holding)]);
  return rounded(Math.max(together - positionMargin - ordersNow, 0));
}

function expectedPrice(market: Market, { contract, side, size, limitPrice }: Order): number {
  const offered = takeFrom(market, contract, side, size, limitPrice);
  // The order's own limit wins even if the book offers better; the mark price serves when there is
  // neither limit nor offer.
  return limitPrice ?? offered?.price ?? markPrice(market, contract);
}
