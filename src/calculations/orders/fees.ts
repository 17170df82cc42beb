import { roundBtcToMax } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';

/** The fixed fee plus a percentage of the amount. */
export const calculateWithdrawalFee = (
  amount: Numeric | null | undefined,
  fixedFee: Numeric | null | undefined,
  feePercent: Numeric | null | undefined,
) => roundBtcToMax(numberOf(fixedFee) + (numberOf(amount) * numberOf(feePercent)) / 100);

/** What arrives after the fee. */
export function calculateTotalWithdrawalAmount(
  amount: Numeric | null | undefined,
  isFeePaidOnTop: boolean,
  fee: Numeric | null | undefined,
) {
  if (numberOf(amount) === 0) return '0.00';
  if (isFeePaidOnTop) return amount;
  return roundBtcToMax(String(Math.max(0, numberOf(amount) - numberOf(fee))));
}

/** A fee less the discount, which is a share of it. */
export const discountCalculator = (
  discountFactor: Numeric | null | undefined,
  fee: Numeric | null | undefined,
): number => numberOf(fee) - numberOf(fee) * numberOf(discountFactor);
