import { CURRENCY_SYMBOL, DEFAULT_COINS } from '@/config/constants/trading';
import type { Numeric } from '../numeric';
import { ensureValidNumber, MAX_SAFE_INTEGER } from './numberMath';
import { convertExponentialToDecimal, fixedText } from './precision';

const NOT_A_NUMBER = '-';

type Value = Numeric | null | undefined;

/**
 * Puts commas between groups of three digits. A fraction is padded to so many decimals, but never cut
 * and never added: 5 with 2 decimals stays "5". Zero alone is always "0", "0.0" or "0.00".
 */
export function numberCommaSeparator(value: Value, decimals = 0): string {
  if (value == null || Number.isNaN(Number(value))) return NOT_A_NUMBER;
  const text = convertExponentialToDecimal(value);
  if (!Number.isFinite(Number(value))) return text;

  const point = text.indexOf('.');
  const whole = point < 0 ? text : text.slice(0, point);
  if (Number(value) === 0) return decimals === 0 ? '0' : decimals === 1 ? '0.0' : '0.00';
  if (point < 0) return groupDigits(whole);
  return `${groupDigits(whole)}.${text.slice(point + 1).padEnd(decimals, '0')}`;
}

function groupDigits(whole: string): string {
  const start = whole.startsWith('-') ? 1 : 0;
  let end = whole.length - 3;
  if (end <= start) return whole;
  let grouped = whole.slice(end);
  for (; end - 3 > start; end -= 3) grouped = `${whole.slice(end - 3, end)},${grouped}`;
  return `${whole.slice(0, end)},${grouped}`;
}

interface Unit {
  size: number;
  suffix: string;
}

const INDIAN_UNITS: readonly Unit[] = [
  { size: 10_000_000, suffix: 'Cr' },
  { size: 100_000, suffix: 'L' },
  { size: 1_000, suffix: 'K' },
];
const INTERNATIONAL_UNITS: readonly Unit[] = [
  { size: 1_000_000_000, suffix: 'B' },
  { size: 1_000_000, suffix: 'M' },
  { size: 1_000, suffix: 'K' },
];

/** 1234567 as "12.35L". The unit is chosen before rounding, so 99999 gives "100.00K". */
export const formatNumberToIndianSystem = (value: Value, decimals = 2): string =>
  inUnits(value, decimals, INDIAN_UNITS);

/** 1234567 as "1.23M". The unit is chosen before rounding, so 999999 gives "1000.00K". */
export const formatNumberIntlSystem = (value: Value, decimals = 2): string =>
  inUnits(value, decimals, INTERNATIONAL_UNITS);

function inUnits(value: Value, decimals: number, units: readonly Unit[]): string {
  const number = leadingNumber(value);
  if (Number.isNaN(number)) return NOT_A_NUMBER;
  const unit = units.find(({ size }) => Math.abs(number) >= size);
  return unit ? (number / unit.size).toFixed(decimals) + unit.suffix : fixedText(number, decimals);
}

const leadingNumber = (value: Value): number =>
  typeof value === 'number' ? value : Number.parseFloat(value ?? '');

const THOUSANDS = ['', 'K', 'M', 'B', 'T', 'P'] as const;

/**
 * 1500000 as "1.5M", with at most so many decimals. Rounding may move a value up a unit: 999999 is
 * "1M". The international form always has all its decimals.
 */
export function numberPrettified(value: Value, decimals = 2, isInternational = false): string {
  const number = leadingNumber(value);
  if (!(Math.abs(number) <= MAX_SAFE_INTEGER)) return String(value ?? NOT_A_NUMBER);
  if (isInternational) return compactDecimal(number, decimals);

  let scaled = Math.abs(number);
  let unit = 0;
  for (; scaled >= 1000; unit++) scaled /= 1000;
  scaled = Number(scaled.toFixed(decimals));
  if (scaled === 1000) {
    scaled = 1;
    unit++;
  }
  const sign = number < 0 && scaled !== 0 ? '-' : '';
  return `${sign}${convertExponentialToDecimal(scaled)}${THOUSANDS[unit]}`;
}

type FractionDigits = Pick<
  Intl.NumberFormatOptions,
  'minimumFractionDigits' | 'maximumFractionDigits'
>;

/** 1234567 as "₹12.35L". What is no number counts as 0. */
export const prettifyINR = (value: Value, digits?: FractionDigits): string =>
  // The locale abbreviates thousands as "T" in some versions of its data.
  compactRupees(ensureValidNumber(value), digits).replace('T', 'K');

/** 1234567 as "$1.23M". What is no number counts as 0. */
export const prettifyUSD = (value: Value, digits?: FractionDigits): string =>
  compactDollars(ensureValidNumber(value), digits);

const compactRupees = compactFormatter({
  locale: 'en-IN',
  currency: 'INR',
  sample: '1.23Cr',
  fallback: (value, digits) => withSymbol(value, CURRENCY_SYMBOL.INR, digits, INDIAN_UNITS),
});

const compactDollars = compactFormatter({
  locale: 'en-US',
  currency: 'USD',
  sample: '12.35M',
  fallback: (value, digits) => withSymbol(value, CURRENCY_SYMBOL.USD, digits, INTERNATIONAL_UNITS),
});

const compactPlain = compactFormatter({
  locale: 'en',
  sample: '12.35M',
  fallback: (value, digits) => inUnits(value, digits, INTERNATIONAL_UNITS),
});

const compactDecimal = (value: number, decimals: number): string =>
  compactPlain(value, { minimumFractionDigits: decimals, maximumFractionDigits: decimals });

/**
 * Formats with the engine's compact notation. Some phones lack it and would write the number out, so
 * it is tried once, at the first use, before it is relied upon.
 */
function compactFormatter(style: {
  locale: string;
  currency?: string;
  /** What a working engine writes for 12345678. */
  sample: string;
  fallback: (value: number, digits: number) => string;
}) {
  const formats = new Map<number, Intl.NumberFormat>();
  let isSupported: boolean | undefined;

  const formatWith = (least: number, most: number): Intl.NumberFormat => {
    const key = least * 100 + most;
    let format = formats.get(key);
    if (!format) {
      format = new Intl.NumberFormat(style.locale, {
        ...(style.currency && { style: 'currency', currency: style.currency }),
        notation: 'compact',
        compactDisplay: 'short',
        minimumFractionDigits: least,
        maximumFractionDigits: most,
      });
      formats.set(key, format);
    }
    return format;
  };

  const testSupport = () => {
    try {
      return formatWith(2, 2).format(12_345_678).replace(/\s/g, '').endsWith(style.sample);
    } catch {
      return false;
    }
  };

  return (value: number, digits: FractionDigits = {}): string => {
    const most = digits.maximumFractionDigits ?? Math.max(2, digits.minimumFractionDigits ?? 2);
    const least = Math.min(most, digits.minimumFractionDigits ?? 2);
    isSupported ??= testSupport();
    const write = (number: number) =>
      isSupported ? formatWith(least, most).format(number) : style.fallback(number, most);
    const text = write(value);
    // What rounds to zero has no sign.
    return value > 0 || /[1-9]/.test(text) ? text : write(0);
  };
}

function withSymbol(value: number, symbol: string, decimals: number, units: readonly Unit[]) {
  return `${value < 0 ? '-' : ''}${symbol}${inUnits(Math.abs(value), decimals, units)}`;
}

/**
 * Moves the minus sign ahead of the symbol and keeps the unit: "₹-12.35L" becomes "-₹12.35L". The unit
 * of a text with commas is lost.
 */
export function formatNegativeCurrency(
  text: string,
  symbol: string = CURRENCY_SYMBOL.INR,
  decimals = 2,
): string {
  const digits = text.replace(/[^\d.-]/g, '');
  const number = Number.parseFloat(digits);
  if (Number.isNaN(number)) return NOT_A_NUMBER;
  const unit = text.split(digits)[1] ?? '';
  const amount = fixedText(number, decimals);
  const sign = amount.startsWith('-') ? '-' : '';
  return `${sign}${symbol}${amount.slice(sign.length)}${unit}`;
}

export const getCurrencySymbol = (currency?: string): string =>
  currency === DEFAULT_COINS.INR ? CURRENCY_SYMBOL.INR : CURRENCY_SYMBOL.USD;

export const usdtOrInr = (isUsdt = true): string =>
  isUsdt ? DEFAULT_COINS.USDT : DEFAULT_COINS.INR;

export const isUsdStableCoin = (asset?: string): boolean =>
  asset === 'USD' || asset === 'USDC' || asset === 'USDT';

export const containsHyphenAndNumber = (text: string): boolean =>
  text.includes('-') && /\d/.test(text);

/** The underlying of an option symbol: "C-BTC-…" gives "BTC". */
export const extractSymbol = (symbol: string): string =>
  /^[A-Z]+-([A-Z]+)-/.exec(symbol)?.[1] ?? '';
