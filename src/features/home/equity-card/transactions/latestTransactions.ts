import { getDateTime } from '@/calculations/dates/dateTime';
import { TIME_CONSTANTS } from '@/calculations/dates/durations';
import { checkNonWhiteListedAccount } from '@/calculations/positions/equity';
import {
  BANK_METHODS,
  PAYMENT_METHODS,
  PENDING_WITHDRAWAL_STATES,
} from '@/config/constants/orderEvents';
import type { FiatDeposit, FiatWithdrawal } from '@/data/api/account/walletQueries';

export interface LatestDepositInfo {
  kind: 'BANK' | 'UPI' | 'NONE';
  orderId: string;
  paymentMethod: string;
}

const NONE: LatestDepositInfo = { kind: 'NONE', orderId: '', paymentMethod: '' };

/**
 * The latest deposit, when it failed within a day because it came from an account that is not the
 * user's. An older failure has been overtaken by what the user did since.
 */
export function getLatestDepositInfo([latest]: readonly FiatDeposit[]): LatestDepositInfo {
  if (!latest || !checkNonWhiteListedAccount(latest)) return NONE;
  const age = Date.now() - getDateTime(latest.created_at).valueOf();
  // Written so that a date nobody can read counts as old.
  if (!(age <= TIME_CONSTANTS.MILLISECONDS_IN_A_DAY)) return NONE;

  const { order_id: orderId, payment_method: paymentMethod = '' } = latest;
  if (BANK_METHODS.includes(paymentMethod)) return { kind: 'BANK', orderId, paymentMethod };
  return paymentMethod === PAYMENT_METHODS.UPI ? { kind: 'UPI', orderId, paymentMethod } : NONE;
}

export const getPendingWithdrawals = (withdrawals: readonly FiatWithdrawal[]) =>
  withdrawals.filter(({ state }) => PENDING_WITHDRAWAL_STATES.includes(state));
