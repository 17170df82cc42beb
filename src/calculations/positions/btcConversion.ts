import { isNaNum } from '@/config/values/valueTests';
import { round } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';

export const convertBTCToUSD = (amount: Numeric, price: Numeric): number =>
  numberOf(amount) * numberOf(price);

/** The rounded value in USD; the text "0.00" for an amount that is no number. */
export const convertBtcToUsd = (
  amount: Numeric | null | undefined,
  price: Numeric | null | undefined,
  decimals = 2,
): number | '0.00' =>
  isNaNum(amount) ? '0.00' : Number(round(Number(amount) * numberOf(price), decimals));
