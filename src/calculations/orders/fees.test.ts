/*
 * Checks the withdrawal fee, the amount that arrives and the discount, including missing values.
 */
import { calculateTotalWithdrawalAmount, calculateWithdrawalFee, discountCalculator } from './fees';

it('charges a fixed fee and a share of the amount', () => {
  // The last argument is a percentage: 0.0005 + 200 × 1 ÷ 100 = 2.0005.
  expect(Number(calculateWithdrawalFee('200', '0.0005', 1))).toBe(2.0005);
  expect(Number(calculateWithdrawalFee('', '0.0005', 1))).toBe(0.0005);
});

it.each([
  ['less the fee', '0.5', false, 0.0005, '0.4995'],
  ['never below 0', '0.0001', false, 0.0005, '0'],
  ['with the fee paid on top', '0.5', true, 0.0005, '0.5'],
  ['no amount', '', true, 0.0005, '0.00'],
])('withdraws %s', (_name, amount, isFeePaidOnTop, fee, expected) => {
  expect(calculateTotalWithdrawalAmount(amount, isFeePaidOnTop, fee)).toBe(expected);
});

it('takes the discount off', () => {
  // 0.08 − 0.08 × 0.25 = 0.06; a missing factor counts as 0 and leaves the fee whole.
  expect(discountCalculator('0.25', '0.08')).toBeCloseTo(0.06);
  expect(discountCalculator(undefined, 0.08)).toBe(0.08);
});
