/*
 * Applies one trade to an account's position in a contract. The trade is split into a closing and
 * an opening part, the position is rebuilt from them as a new object, and the proceeds are booked
 * before the new position is stored. Events follow last, so listeners find the account already
 * changed. Sizes are signed throughout, with a minus for short or sold.
 */
import { type LedgerEntry, leverageOf, type Position, type TradingAccount } from './account';
import { type Contract, isOption } from './contract';
import { averagePrice, openingMargin, profit } from './contractValue';
import { rounded } from './decimal';
import { underlyingOf } from './market';
import { book } from './wallet';
import { publish, type World } from './world';

interface Change {
  contract: Contract;
  /** Contracts bought, or sold with a minus. */
  size: number;
  price: number;
  kind: LedgerEntry['kind'];
}

/**
 * Buys or sells on a position: first closes what lies on the other side, then opens the rest.
 * Books what that earns and tells the owner.
 */
export function changePosition(world: World, account: TradingAccount, change: Change): void {
  const { contract, size, price, kind } = change;
  const before = account.positions.get(contract.id);
  const isClosing = before !== undefined && Math.sign(before.size) !== Math.sign(size);
  // Closes at most what is held. Selling 80 against a long 50 gives closed -50 and opened -30, so
  // the position turns into a short of 30.
  const closed = isClosing ? Math.sign(size) * Math.min(Math.abs(before.size), Math.abs(size)) : 0;
  const opened = rounded(size - closed);

  // After a full close nothing is kept, so a turned position starts with the trade's own price
  // instead of an average.
  const kept = before && closed ? reduced(before, closed) : before;
  const after = opened ? enlarged(world, account, kept, { ...change, size: opened }) : kept;
  // Buying an option books a minus and selling one a plus, whether it opens or closes. Other
  // contracts earn only on the closed part, whose sign is flipped to give the side that was held.
  const earned = isOption(contract)
    ? // Options are paid in full when they change hands.
      rounded(-contract.contractValue * size * price)
    : before && closed
      ? profit(contract, -closed, before.entryPrice, price)
      : 0;

  book(world, account, { asset: contract.settling, amount: earned, kind, symbol: contract.symbol });
  if (after) account.positions.set(contract.id, after);
  else account.positions.delete(contract.id);

  // A position that is gone is still reported, as a copy with size and margin at zero.
  const position = after ?? (before && { ...before, size: 0, margin: 0 });
  if (position) {
    const action = !before ? 'create' : after ? 'update' : 'delete';
    publish(world, { kind: 'position', account, action, position });
  }
  if (earned) publish(world, { kind: 'realized', account, contract, amount: earned });
}

function reduced(position: Position, closed: number): Position | undefined {
  const size = rounded(position.size + closed);
  if (size === 0) return undefined;
  // Margin shrinks in proportion and the entry price stays: closing 20 of 50 with a margin of 476
  // leaves 285.6.
  return { ...position, size, margin: rounded((position.margin * size) / position.size) };
}

function enlarged(
  world: World,
  account: TradingAccount,
  position: Position | undefined,
  { contract, size, price }: Change,
): Position {
  const side = size > 0 ? 'buy' : 'sell';
  const margin =
    isOption(contract) && side === 'buy'
      ? 0
      : openingMargin(contract, {
          side,
          size: Math.abs(size),
          price,
          leverage: leverageOf(account, contract),
          spot: underlyingOf(world.market, contract.underlying).price,
        });
  if (!position) {
    return { contract, size, entryPrice: price, margin, autoTopup: account.topsUpNewPositions };
  }
  return {
    ...position,
    size: rounded(position.size + size),
    entryPrice: rounded(
      averagePrice(contract, { size: position.size, price: position.entryPrice }, { size, price }),
    ),
    margin: rounded(position.margin + margin),
  };
}
