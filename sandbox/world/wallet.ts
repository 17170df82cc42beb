import type { LedgerEntry, TradingAccount, Wallet } from './account';
import { rounded } from './decimal';
import { nextId, type World } from './world';

export function walletOf(account: TradingAccount, asset: string): Wallet {
  const known = account.wallets.get(asset);
  if (known) return known;
  const wallet = { balance: 0, feeCredit: 0 };
  account.wallets.set(asset, wallet);
  return wallet;
}

/** Adds an amount to a balance, or takes it off when it is below 0. */
export function book(
  world: World,
  account: TradingAccount,
  entry: Pick<LedgerEntry, 'asset' | 'amount' | 'kind' | 'symbol'>,
): void {
  if (entry.amount === 0) return;
  const wallet = walletOf(account, entry.asset);
  wallet.balance = rounded(wallet.balance + entry.amount);
  account.ledger.unshift({
    ...entry,
    id: nextId(world),
    balance: wallet.balance,
    at: world.market.now,
  });
}

/** Takes a fee, from the fee credit as long as there is some. */
export function chargeFee(
  world: World,
  account: TradingAccount,
  { asset, fee, symbol }: { asset: string; fee: number; symbol: string },
): void {
  const wallet = walletOf(account, asset);
  const credited = fee > 0 ? Math.min(wallet.feeCredit, fee) : 0;
  wallet.feeCredit = rounded(wallet.feeCredit - credited);
  book(world, account, { asset, amount: -rounded(fee - credited), kind: 'fee', symbol });
}
