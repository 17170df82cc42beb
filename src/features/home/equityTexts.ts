import {
  formatNumberIntlSystem,
  formatNumberToIndianSystem,
  prettifyINR,
  prettifyUSD,
} from '@/calculations/format/numberFormat';
import {
  addZeroesUntilCorrectPrecision,
  convertExponentialToDecimal,
  cropAfterDecimals,
} from '@/calculations/format/precision';
import { convertFromUSDtoINR } from '@/calculations/positions/equity';
import { CURRENCY_SYMBOL } from '@/config/constants/trading';

const fractionDigits = (digits: number) => ({
  maximumFractionDigits: digits,
  minimumFractionDigits: digits,
});

/** The amount with exactly so many decimals, cut: what the user does not have is never shown. */
export const cutTo = (amount: number, digits = 2) =>
  addZeroesUntilCorrectPrecision(cropAfterDecimals(amount, digits), digits);

/** An amount in USD as rupees; `rate` is the INR price of one USD. */
export function createFormattedInrEquity(
  usdAmount: number,
  rate: number,
  digits: number,
  short: boolean,
): string {
  const amount = cutTo(convertFromUSDtoINR(usdAmount, rate), digits);
  return short
    ? CURRENCY_SYMBOL.INR + formatNumberToIndianSystem(withoutZeroSign(amount))
    : prettifyINR(amount, fractionDigits(digits));
}

/** The long form rounds. */
export function createFormattedUsdEquity(usdAmount: number, digits: number, short = false): string {
  return short
    ? CURRENCY_SYMBOL.USD +
        formatNumberIntlSystem(withoutZeroSign(cutTo(usdAmount, digits)), digits)
    : prettifyUSD(convertExponentialToDecimal(usdAmount), fractionDigits(digits));
}

/** -0.004 is cut to "-0.00", which is nothing owed. */
const withoutZeroSign = (amount: string) => Number(amount) + 0;
