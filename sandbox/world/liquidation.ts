/*
 * Decides when losses have eaten the margin and closes the positions concerned. In an isolated
 * account each position is judged alone and may first be topped up from free money; in the other
 * modes the positions stand or fall together, whichever underlying moved. Both paths end in
 * liquidate, which cancels the contract's orders, records a closed liquidation order and then
 * takes the position off the account.
 */
import type { Order, Position, TradingAccount } from './account';
import { isOption, opposite } from './contract';
import { rounded } from './decimal';
import { cancelOrder } from './endOrder';
import { closingPrice, equity, fundsOf, maintenanceMargin, resultOf, sum } from './margins';
import type { Market } from './market';
import { changePosition } from './position';
import { nextId, publish, type World } from './world';

/** Takes over positions on an underlying whose losses have used up their margin. */
export function liquidateLosers(world: World, account: TradingAccount, asset: string): void {
  // A copy, because top-ups and liquidations change the map during the loop.
  const positions = [...account.positions.values()];
  if (account.marginMode !== 'isolated') {
    if (isExhausted(world.market, account)) {
      for (const position of positions) liquidate(world, account, position);
    }
    return;
  }
  for (const position of positions) {
    if (position.contract.underlying !== asset) continue;
    if (position.contract.tradingStatus !== 'operational') continue;
    // The order of the two tests matters: toppedUp moves money into the position when it succeeds,
    // so it may run just for a position that is otherwise lost.
    if (!isLost(world, position) || toppedUp(world, account, position)) continue;
    liquidate(world, account, position);
  }
}

/** All positions of a cross or portfolio account answer for each other. */
export function isExhausted(market: Market, account: TradingAccount): boolean {
  const positions = [...account.positions.values()].filter(
    ({ contract, size }) => contract.settling === 'USD' && !(isOption(contract) && size > 0),
  );
  const least = sum(positions, (position) => maintenanceMargin(market, position));
  // Without the first test an account with nothing to maintain would count as exhausted once its
  // equity is zero.
  return least > 0 && equity(market, account) <= least;
}

function isLost({ market }: World, position: Position): boolean {
  // A bought option is paid for; it can only become worthless.
  if (isOption(position.contract) && position.size > 0) return false;
  // With a margin of 50, a result of -40 and a maintenance margin of 12, the remaining 10 is too
  // little and the position is lost.
  return position.margin + resultOf(market, position) <= maintenanceMargin(market, position);
}

function toppedUp(world: World, account: TradingAccount, position: Position): boolean {
  if (!position.autoTopup) return false;
  const { available } = fundsOf(world.market, account, position.contract.settling);
  // At most doubles the margin: 50 grows to 100 if 80 is free, but to 80 if 30 is free. The wallet
  // is not touched, since fundsOf subtracts position margins from the balance.
  const added = Math.min(available, Math.max(position.margin, 0));
  if (added <= 0) return false;
  const richer = { ...position, margin: rounded(position.margin + added) };
  // The top-up is tried on a copy, so one that would not save the position costs nothing and
  // leaves no trace.
  if (isLost(world, richer)) return false;
  account.positions.set(position.contract.id, richer);
  publish(world, { kind: 'position', account, action: 'update', position: richer });
  publish(world, { kind: 'topup', account, position: richer });
  return true;
}

export function liquidate(world: World, account: TradingAccount, position: Position): void {
  const { contract, size } = position;
  const { now } = world.market;
  for (const order of [...account.orders.values()]) {
    if (order.contract === contract) cancelOrder(world, account, order, 'position_closed', null);
  }
  // Goes straight into the past orders as already filled. A short of -3 gives a buy of 3.
  const order: Order = {
    id: nextId(world),
    contract,
    side: opposite(size > 0 ? 'buy' : 'sell'),
    size: Math.abs(size),
    unfilled: 0,
    isMarket: true,
    stop: { kind: 'liquidation_order', price: 0, trigger: 'mark_price' },
    reduceOnly: false,
    postOnly: false,
    timeInForce: 'ioc',
    isBracketLeg: false,
    state: 'closed',
    createdAt: now,
    updatedAt: now,
  };
  account.pastOrders.unshift(order);
  publish(world, { kind: 'order', account, action: 'delete', order, reason: 'liquidation' });
  const price = takeoverPrice(world, account, position);
  changePosition(world, account, { contract, size: -size, price, kind: 'liquidation' });
}

/** The owner of an isolated position loses its whole margin, and never more. */
function takeoverPrice({ market }: World, account: TradingAccount, position: Position): number {
  const { contract, size, entryPrice, margin } = position;
  if (account.marginMode !== 'isolated' || (isOption(contract) && size > 0)) {
    return closingPrice(market, position);
  }
  // The size keeps its sign, so a short is taken over above its entry. A margin of 10 on 100
  // contracts of 0.001 entered at 96000 gives 100: the long closes at 95900 and loses exactly 10,
  // a short closes at 96100.
  const loss = margin / (contract.contractValue * size);
  // Inverse contracts earn on the reciprocal of the price, so the loss is added there. 1000
  // contracts of 1 entered at 100000 with a margin of 0.001 close near 90909.
  return contract.inverse ? 1 / (1 / entryPrice + loss) : entryPrice - loss;
}
