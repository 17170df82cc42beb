/*
 * Drives the exchange through time and spreads what follows from it. Time is cut at each price
 * move: the clock is set, due contracts expire, one underlying moves, and then stops, resting
 * orders and liquidations react to its new price. The clock stands in market.now, and nextMoveAt
 * carries over between calls of advance, so a move is neither lost nor made twice at the edge of a
 * call.
 */
import { matchRestingOrder } from './executeOrder';
import { expireDueContracts } from './expireContract';
import { liquidateLosers } from './liquidation';
import { movePrice, rememberHours, tradeAmongOthers, type Underlying } from './market';
import { followMaintenancePlan } from './serviceStatusChanges';
import { isTriggered, trail, triggerOrder } from './stops';
import { publish, type World } from './world';

/**
 * Lets time pass on the exchange. The same steps give the same prices, however they are cut:
 * ten times 100 ms is one second.
 */
export function advance(world: World, milliseconds: number): void {
  const { market } = world;
  const end = market.now + milliseconds;
  while (world.movesPerSecond > 0 && world.nextMoveAt <= end) {
    market.now = world.nextMoveAt;
    // At 5 moves a second they come 200 ms apart, so a call of 100 ms may hold none.
    world.nextMoveAt += 1000 / world.movesPerSecond;
    passTime(world);
    moveNextPrice(world);
  }
  market.now = end;
  passTime(world);
}

export function setSpeed(world: World, movesPerSecond: number): void {
  world.movesPerSecond = movesPerSecond;
  world.nextMoveAt = world.market.now + (movesPerSecond > 0 ? 1000 / movesPerSecond : 0);
}

function passTime(world: World): void {
  rememberHours(world.market);
  expireDueContracts(world);
  followMaintenancePlan(world);
  const second = Math.floor(world.market.now / 1000);
  // A step across several seconds is published once, not once for each.
  if (second === world.lastSecond) return;
  world.lastSecond = second;
  publish(world, { kind: 'second' });
}

/** Underlyings take turns, so each of them moves equally often. */
function moveNextPrice(world: World): void {
  const [next] = [...world.market.underlyings.values()].sort((a, b) => a.moves - b.moves);
  if (!next) return;
  movePrice(world.market, next);
  priceMoved(world, next);
}

/** Everything that follows from a new price of an underlying. */
export function priceMoved(world: World, underlying: Underlying): void {
  const { market } = world;
  const { asset } = underlying;
  publish(world, { kind: 'prices', asset });
  for (const contract of tradeAmongOthers(market, underlying)) {
    const trade = market.recentTrades.get(contract.id)?.[0];
    if (trade) publish(world, { kind: 'trade', contract, trade });
  }
  for (const account of world.accounts.values()) {
    let isTouched = false;
    // Loops over a copy, because fills and cancellations delete from the map.
    for (const order of [...account.orders.values()]) {
      // An earlier fill in this round may have ended the order.
      if (order.contract.underlying !== asset || !account.orders.has(order.id)) continue;
      const { unfilled, state } = order;
      if (state === 'open') {
        matchRestingOrder(world, account, order);
      } else if (order.contract.tradingStatus === 'operational') {
        // Trailing comes before the test, so that the stop is judged by where the new price has
        // put it.
        trail(world, account, order);
        if (isTriggered(market, order)) triggerOrder(world, account, order);
      }
      isTouched ||= order.unfilled !== unfilled || order.state !== state;
    }
    // Taken before the liquidation, so that a closed position is noticed even if no order changed.
    const positions = account.positions.size;
    liquidateLosers(world, account, asset);
    if (isTouched || account.positions.size !== positions)
      publish(world, { kind: 'money', account });
  }
}
