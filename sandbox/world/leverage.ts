/*
 * Checks a new leverage against the contract's limit and against the size already held and
 * ordered, then applies it on trial. If a lower leverage leaves too little money, the old value is
 * put back before the refusal, so a refused call leaves the account as it was.
 */
import { leverageOf, type TradingAccount } from './account';
import type { Contract } from './contract';
import { allowedLeverage, allowedNotional, notional } from './contractValue';
import { decimalText, rounded } from './decimal';
import { fundsOf, restingOrders, sum } from './margins';
import { markPrice } from './market';
import { Refusal } from './refusal';
import { publish, type World } from './world';

/** Sets the leverage of a contract's orders; margin of open ones changes with it. */
export function changeLeverage(
  world: World,
  account: TradingAccount,
  contract: Contract,
  leverage: number,
): void {
  const { market } = world;
  if (!(leverage >= 1)) throw new Refusal('bad_schema');
  const most = Math.floor(allowedLeverage(contract, 0) * 100) / 100;
  if (leverage > most) throw new Refusal('leverage_limit_exceeded', { max_allowed_leverage: most });

  const price = markPrice(market, contract);
  const held = Math.abs(account.positions.get(contract.id)?.size ?? 0);
  const ordered = sum(
    restingOrders(account).filter((order) => order.contract === contract),
    ({ unfilled }) => unfilled,
  );
  // Rounded down to whole contracts. With 500 allowed, 120 held and 400 resting, the sum of 520 is
  // refused and 380 is named as the largest order size.
  const allowed = Math.floor(allowedNotional(contract, leverage) / notional(contract, 1, price));
  if (held + ordered > allowed) {
    throw new Refusal('leverage_limit_exceeded', {
      max_allowed_order_size: Math.max(allowed - held, 0),
    });
  }

  const before = leverageOf(account, contract);
  // Stored before it is known to be affordable, because fundsOf works out order margin from the
  // leverage in the account.
  account.leverages.set(contract.id, leverage);
  const { available } = fundsOf(market, account, contract.settling);
  // Raising the leverage passes even when the account is already short of money.
  if (available < 0 && leverage < before) {
    account.leverages.set(contract.id, before);
    const free = fundsOf(market, account, contract.settling).available;
    throw new Refusal('insufficient_margin', {
      available_balance: decimalText(free),
      required_additional_balance: decimalText(rounded(-available)),
    });
  }
  publish(world, { kind: 'money', account });
}
