import { pickBy } from 'es-toolkit/object/pickBy';
import type { Numeric } from '@/calculations/numeric';
import type { WalletBalance } from '@/calculations/records';
import { isNaNum, isNil } from '@/config/values/valueTests';
import { createFeedJournal } from '../requests/feedJournal';
import type { Reply } from '../requests/reply';

export interface BalancesReply extends Reply<WalletBalance[]> {
  /** In USD. */
  meta?: { net_equity?: Numeric; robo_trading_equity?: Numeric; [field: string]: unknown };
}

/** What the live feed tells of one wallet: the fields that changed, and the account's robo equity. */
export interface BalanceUpdate extends Partial<WalletBalance> {
  robo_trading_equity?: Numeric | null;
}

export const balanceJournal = createFeedJournal<BalanceUpdate>();

/** An update of a wallet that the balances lack adds none, and a field without a value takes none away. */
export function withBalanceUpdate(
  balances: BalancesReply,
  { robo_trading_equity: roboEquity, ...changes }: BalanceUpdate,
): BalancesReply {
  const known = pickBy(changes, (value) => !isNil(value));
  return {
    ...balances,
    meta: isNaNum(roboEquity)
      ? balances.meta
      : { ...balances.meta, robo_trading_equity: String(roboEquity) },
    result: balances.result?.map((row) =>
      row.asset_id === changes.asset_id ? { ...row, ...known } : row,
    ),
  };
}
