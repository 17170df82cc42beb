/*
 * Checks which advice a list of deposits leads to, by the `kind` alone. Each case changes one
 * thing about a deposit that failed two hours ago.
 */
import type { FiatDeposit } from '@/data/api/account/walletQueries';
import { getLatestDepositInfo } from './latestTransactions';

/**
 * Counted back from now, so the cases do not age: 25 hours stay just beyond the limit of a day.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();
const failed = (change: Partial<FiatDeposit> = {}): FiatDeposit => ({
  created_at: hoursAgo(2),
  payment_method: 'UPI',
  order_id: 'D1',
  meta_data: { error_code: 'non_whitelisted_bank_account_transaction' },
  ...change,
});
/**
 * Without an error code it is no failure. Its case lists it first, as the newest entry is the one
 * looked at.
 */
const succeeded = failed({ order_id: 'D2', meta_data: {} });

it.each<[string, FiatDeposit[], string]>([
  ['a failure by UPI', [failed()], 'UPI'],
  ['a failure by bank transfer', [failed({ payment_method: 'NEFT' })], 'BANK'],
  ['a failure by a method without advice', [failed({ payment_method: 'CARD' })], 'NONE'],
  ['a failure that is older than a day', [failed({ created_at: hoursAgo(25) })], 'NONE'],
  ['a failure overtaken by a success', [succeeded, failed()], 'NONE'],
  ['no deposit', [], 'NONE'],
])('%s', (_name, deposits, kind) => {
  expect(getLatestDepositInfo(deposits).kind).toBe(kind);
});
