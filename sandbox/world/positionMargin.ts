/*
 * Changes the margin or the top-up setting of an open position. Both ways look the position up,
 * build a changed copy and hand it to one shared step that stores and publishes it. A refusal is
 * thrown before anything is stored, so it leaves the account as it was.
 */
import type { Position, TradingAccount } from './account';
import { decimalText, rounded } from './decimal';
import { fundsOf, maintenanceMargin, resultOf } from './margins';
import { Refusal } from './refusal';
import { publish, type World } from './world';

/** Moves money between the balance and an isolated position. */
export function changeMargin(
  world: World,
  account: TradingAccount,
  contractId: number,
  added: number,
): Position {
  const position = positionOf(account, contractId);
  if (account.marginMode !== 'isolated') throw new Refusal('unsupported');
  const { available } = fundsOf(world.market, account, position.contract.settling);
  if (added > available) {
    throw new Refusal('insufficient_margin', {
      available_balance: decimalText(available),
      required_additional_balance: decimalText(rounded(added - available)),
    });
  }
  // A negative amount takes margin out again, and the test below limits how much.
  const changed = { ...position, margin: rounded(position.margin + added) };
  // Only a loss counts; a gain doesn't make up for missing margin. With a margin of 376 and a loss
  // of 300, maintenance must be below 76, as equality is refused too.
  const loss = Math.min(resultOf(world.market, position), 0);
  if (changed.margin + loss <= maintenanceMargin(world.market, position)) {
    throw new Refusal('immediate_liquidation');
  }
  return replace(world, account, changed);
}

export function setAutoTopup(
  world: World,
  account: TradingAccount,
  contractId: number,
  autoTopup: boolean,
): Position {
  return replace(world, account, { ...positionOf(account, contractId), autoTopup });
}

function positionOf(account: TradingAccount, contractId: number): Position {
  const position = account.positions.get(contractId);
  if (!position) throw new Refusal('no_open_position');
  return position;
}

function replace(world: World, account: TradingAccount, position: Position): Position {
  account.positions.set(position.contract.id, position);
  publish(world, { kind: 'position', account, action: 'update', position });
  publish(world, { kind: 'money', account });
  return position;
}
