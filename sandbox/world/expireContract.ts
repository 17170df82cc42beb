/*
 * Settles contracts at their end and keeps daily ones going. expireDueContracts finds what is due
 * and hands each to expireContract, which sets the price once and then, account by account,
 * cancels orders before settling the position. A daily contract is followed by its successor.
 */
import type { Contract } from './contract';
import { cancelOrder } from './endOrder';
import { successor } from './listing';
import { fillDay, markPrice, underlyingOf } from './market';
import { changePosition } from './position';
import { DAY_MS } from './times';
import { nextId, publish, type World } from './world';

/** Ends a contract: cancels its orders, pays its positions out and takes it off the list. */
export function expireContract(world: World, contract: Contract): void {
  const { market } = world;
  // Ending early moves the end to now; a contract already overdue keeps its earlier time.
  contract.settlesAt = Math.min(contract.settlesAt ?? market.now, market.now);
  const price =
    contract.type === 'futures'
      ? underlyingOf(market, contract.underlying).price
      : markPrice(market, contract);
  contract.state = 'expired';
  for (const account of world.accounts.values()) {
    const orders = [...account.orders.values()].filter((order) => order.contract === contract);
    for (const order of orders) {
      cancelOrder(world, account, order, 'contract_expired', 'contract_expired');
    }
    const position = account.positions.get(contract.id);
    if (position) {
      changePosition(world, account, { contract, size: -position.size, price, kind: 'settlement' });
    }
    if (orders.length > 0 || position) publish(world, { kind: 'money', account });
  }
  publish(world, { kind: 'product', event: 'expire_product', contract });
}

/** Expires whatever has reached its time, and lists the next day of daily contracts. */
export function expireDueContracts(world: World): void {
  const { market } = world;
  const due = market.contracts.filter(
    ({ state, settlesAt }) =>
      state === 'live' && settlesAt !== undefined && settlesAt <= market.now,
  );
  for (const contract of due) {
    // Counted from the planned end, not from now: for a contract due at 12:00 but expired at
    // 15:00, the next expiry is 12:00 the day after. Following a jump of more than a day, the
    // successor is due already and waits for the next call.
    const expiry = (contract.settlesAt ?? market.now) + DAY_MS;
    expireContract(world, contract);
    if (contract.isDaily) listContract(world, successor(contract, nextId(world), expiry));
  }
}

function listContract(world: World, contract: Contract): void {
  world.market.contracts.push(contract);
  fillDay(world.market, contract);
  publish(world, { kind: 'product', event: 'add_product', contract });
}
