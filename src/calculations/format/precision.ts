import Big from 'big.js';
import { isNaNum } from '@/config/values/valueTests';
import { type Numeric, numberOf } from '../numeric';

/*
 * Decimal arithmetic for prices and amounts. Texts that come from here are plain decimals, never in
 * exponent notation, and "-" stands for what is no number.
 *
 * A value is counted in whole units of its last digit, which plain numbers do exactly and fast up to
 * a limit; only what lies beyond takes the slow exact way.
 */

type Direction = 'floor' | 'ceil';
type Rounding = Direction | 'cut' | 'nearest';

const NOT_A_NUMBER = '-';
const CROP_DIGITS = 8;
export const BTC_MAX_PRECISION = 8;

const POWERS_OF_TEN = [
  1, 1e1, 1e2, 1e3, 1e4, 1e5, 1e6, 1e7, 1e8, 1e9, 1e10, 1e11, 1e12, 1e13, 1e14,
];
const MAX_UNITS = 1e14;

/** What arithmetic may have added or lost: 0.29 × 100 gives 28.999999999999996, which is 29. */
const NOISE = 2 ** -50;
/** Prices to be rounded to a step are often averages, whose noise adds up. */
const STEP_NOISE = 1e-14;
const MAX_STEPS = 1e12;
const MAX_SLACK = 0.01;

/** Cuts, never rounds, to at most so many decimals: 0.0189 to 3 gives "0.018". */
export const cropAfterDecimals = (value: Numeric | null | undefined, digits = CROP_DIGITS) =>
  toDecimals(value, digits, 'cut');

export const truncAfterDecimal = (value: Numeric | null | undefined, digits: number) =>
  toDecimals(value, digits, 'cut');

/** Rounds to at most so many decimals, halves away from zero. */
export const round = (value: Numeric | null | undefined, digits: number, mode?: Direction) =>
  toDecimals(value, digits, mode ?? 'nearest');

export const roundByPrecision = (digits: number, value: Numeric | null | undefined) =>
  toDecimals(value, digits, 'nearest');

export const roundBtcToMax = (amount: Numeric | null | undefined) =>
  toDecimals(amount, BTC_MAX_PRECISION, 'nearest');

/** Rounds to exactly so many decimals, halves away from zero: 1.005 to 2 gives "1.01". */
export const toFixed = (value: Numeric | null | undefined, digits: number) =>
  addZeroesUntilCorrectPrecision(toDecimals(value, digits, 'nearest'), digits);

/** As the engine rounds, which is faster, but what rounds to zero has no sign: "0.00", never "-0.00". */
export function fixedText(value: number, digits: number): string {
  const text = value.toFixed(digits);
  return value < 0 && Number(text) === 0 ? text.slice(1) : text;
}

/**
 * The multiple of a tick size or contract value nearest to the value, or next below or above it,
 * with as many decimals as the step: 100.37 at 0.05 gives "100.35", 96000 at 0.5 "96000.0".
 */
export function roundByTickOrContractSize(
  value: Numeric | null | undefined,
  step: Numeric | null | undefined,
  mode?: Direction,
): string {
  if (isNaNum(value)) return NOT_A_NUMBER;
  const number = Number(value);
  const size = Math.abs(numberOf(step));
  if (size === 0 || size === Infinity || !Number.isFinite(number / size)) return plainText(number);

  const digits = decimalsOf(size);
  if (Math.abs(number / size) > MAX_STEPS) return roundFineStep(number, size, mode ?? 'nearest');
  const steps = toWhole(number / size, mode ?? 'nearest', STEP_NOISE);
  const power = POWERS_OF_TEN[digits] ?? Number.POSITIVE_INFINITY;
  const units = steps * Math.round(size * power);
  return Math.abs(units) < MAX_UNITS
    ? (units / power).toFixed(digits)
    : new Big(size).times(steps).toFixed(digits);
}

/** A notional of thousands at the tick of a coin worth 0.000001: too many steps for plain numbers. */
function roundFineStep(value: number, step: number, rounding: Rounding): string {
  return new Big(value.toPrecision(15))
    .div(step)
    .round(0, bigRounding(rounding, value))
    .times(step)
    .toFixed(decimalsOf(step));
}

export const roundToNearest = (value: Numeric | null | undefined, step: Numeric) =>
  roundByTickOrContractSize(value, step);

/** A change in percent: two decimals, four where it is below 0.01. */
export function roundByNumberValue(value: Numeric | null | undefined): number | null {
  if (isNaNum(value) || !Number.isFinite(Number(value))) return null;
  return Number(toDecimals(value, Math.abs(Number(value)) < 0.01 ? 4 : 2, 'nearest'));
}

/** Drops the decimals of a compact amount: "12.35K" gives "12K", with "ceil" "13K". */
export function removeDecimalDigits(text: string, mode: Direction): string {
  const number = Number.parseFloat(text);
  if (Number.isNaN(number)) return text;
  const unit = text.slice(text.search(/[^\d.-]|$/));
  return `${Math[mode](number) + 0}${unit}`;
}

/**
 * Appends zeros up to so many decimals; longer fractions stay. Takes grouped texts too.
 * A precision with a fraction is read as a tick size. Whole tick sizes cannot be told from a count:
 * pass their `afterDecimalLengthExponential`.
 */
export function addZeroesUntilCorrectPrecision(
  value: Numeric | null | undefined,
  precision: number,
): string {
  const text = plainText(value);
  const last = text.charCodeAt(text.length - 1);
  const endsInDigit = last >= 48 && last <= 57;
  if (!endsInDigit && !text.endsWith('.')) return text;

  const digits = Number.isInteger(precision) ? precision : decimalsOf(precision);
  const point = text.indexOf('.');
  if (point >= 0) return text.padEnd(point + 1 + digits, '0');
  return digits > 0 ? `${text}.${'0'.repeat(digits)}` : text;
}

/** How many decimals a number has; undefined for what is no number. */
export const afterDecimalLength = (value: Numeric | null | undefined): number | undefined =>
  isNaNum(value) ? undefined : decimalsOf(Number(value));

/** How many decimals a number has, 1e-7 included; 0 for what is no number. */
export const afterDecimalLengthExponential = (value: Numeric | null | undefined): number =>
  decimalsOf(numberOf(value));

/** The value with as many decimals as the reference has. */
export const matchFloatPrecision = (value: Numeric | null | undefined, reference: Numeric) =>
  toFixed(value, decimalsOf(numberOf(reference)));

/** 1e-7 as "0.0000001". */
export const convertExponentialToDecimal = (value: Numeric | null | undefined) => plainText(value);

/** The exact product: 0.1 × 3 is 0.3. What is no number counts as 0. */
export function decimalMultiplication(a: Numeric, b: Numeric): number {
  const left = numberOf(a);
  const right = numberOf(b);
  const product = left * right;
  if (Number.isInteger(left) && Number.isInteger(right)) return product;
  if (!Number.isFinite(product)) return product;

  const leftPower = POWERS_OF_TEN[decimalsOf(left)] ?? Number.POSITIVE_INFINITY;
  const rightPower = POWERS_OF_TEN[decimalsOf(right)] ?? Number.POSITIVE_INFINITY;
  const units = Math.round(left * leftPower) * Math.round(right * rightPower);
  return Math.abs(units) < MAX_UNITS && leftPower * rightPower <= 1e22
    ? units / (leftPower * rightPower)
    : Number(new Big(left).times(right));
}

/** The amount that a quantity field holds, also while it is being typed: "" and "." are 0. */
export const decimalHandle = (text: string): number => (isNaNum(text) ? 0 : Number(text));

function toDecimals(value: Numeric | null | undefined, digits: number, rounding: Rounding): string {
  if (isNaNum(value)) return NOT_A_NUMBER;
  const number = Number(value);
  if (!Number.isFinite(number)) return String(number);

  const power = POWERS_OF_TEN[digits] ?? Number.POSITIVE_INFINITY;
  if (Math.abs(number * power) < MAX_UNITS) {
    return plainText(toWhole(number * power, rounding, NOISE) / power);
  }
  const wholeDigits = Math.max(0, Math.trunc(digits) || 0);
  return exactly(value).round(wholeDigits, bigRounding(rounding, number)).toFixed();
}

function toWhole(value: number, rounding: Rounding, noise: number): number {
  const size = Math.abs(value);
  const slack = Math.min(size * noise, MAX_SLACK);
  // Adding 0 turns -0 into 0.
  if (rounding === 'floor') return Math.floor(value + slack) + 0;
  if (rounding === 'ceil') return Math.ceil(value - slack) + 0;
  const whole = Math.floor(size + slack + (rounding === 'nearest' ? 0.5 : 0));
  return value < 0 ? 0 - whole : whole;
}

function bigRounding(rounding: Rounding, value: number) {
  if (rounding === 'nearest') return Big.roundHalfUp;
  const awayFromZero = value < 0 ? 'floor' : 'ceil';
  return rounding === awayFromZero ? Big.roundUp : Big.roundDown;
}

/** Keeps every digit of a text, where a number holds about 16. */
function exactly(value: unknown): Big {
  try {
    return new Big(value as Numeric);
  } catch {
    return new Big(Number(value));
  }
}

function plainText(value: Numeric | null | undefined): string {
  const text = String(value ?? NOT_A_NUMBER);
  if (typeof value === 'number') {
    if (Number.isNaN(value)) return NOT_A_NUMBER;
    const size = Math.abs(value);
    const hasExponent = size !== 0 && (size < 1e-6 || size >= 1e21) && size !== Infinity;
    return hasExponent ? new Big(value).toFixed() : text;
  }
  const mayHaveExponent = text.includes('e') || text.includes('E');
  return mayHaveExponent && !isNaNum(text) ? exactly(text).toFixed() : text;
}

/** The fewest decimals that write the number. */
function decimalsOf(value: number): number {
  if (Number.isInteger(value) || !Number.isFinite(value)) return 0;
  for (let digits = 1; digits < POWERS_OF_TEN.length; digits++) {
    const power = POWERS_OF_TEN[digits] as number;
    if (Math.round(value * power) / power === value) return digits;
  }
  const text = plainText(value);
  return text.length - text.indexOf('.') - 1;
}
