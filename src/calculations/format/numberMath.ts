import { isNaNum } from '@/config/values/valueTests';
import { type Numeric, numberOf } from '../numeric';
import { cropAfterDecimals, roundByNumberValue } from './precision';

export const MAX_SAFE_INTEGER = Number.MAX_SAFE_INTEGER;
export const MIN_SAFE_INTEGER = Number.MIN_SAFE_INTEGER;

type Operand = Numeric | null | undefined;

/** 0 for what is no number. */
export const ensureValidNumber = (value: unknown): number => (isNaNum(value) ? 0 : Number(value));

/** Undefined for what is no number. */
export const tryParseNumber = (value: unknown): number | undefined =>
  isNaNum(value) ? undefined : Number(value);

/** Null as soon as one operand is 0 or no number. */
const combine = (a: Operand, b: Operand, operation: (a: number, b: number) => number) => {
  const left = numberOf(a);
  const right = numberOf(b);
  return left === 0 || right === 0 ? null : operation(left, right);
};

/** Null as soon as one operand is 0 or no number. */
export const multiply = (a: Operand, b: Operand): number | null => combine(a, b, (x, y) => x * y);

/** Null as soon as one operand is 0 or no number. */
export const divide = (a: Operand, b: Operand): number | null => combine(a, b, (x, y) => x / y);

/** The unrounded change in percent; null as soon as one value is 0 or no number. */
export const percentChange = (current: Operand, previous: Operand): number | null =>
  combine(current, previous, (now, before) => ((now - before) * 100) / before);

/** The change in percent, rounded for display; null as soon as one value is 0 or no number. */
export const getPercentChange = (current: Operand, previous: Operand): number | null =>
  roundByNumberValue(percentChange(current, previous));

/** The difference, rounded for display; null as soon as one value is 0 or no number. */
export const getChange = (current: Operand, previous: Operand): number | null =>
  roundByNumberValue(combine(current, previous, (now, before) => now - before));

export const calculatePercentageOfTotal = (percent: Numeric, total: Numeric): number =>
  (Number(percent) / 100) * Number(total);

export const calculatePercentageContribution = (part: Numeric, total: Numeric): number =>
  (Number(part) / Number(total)) * 100;

/** The total of which the part is so many percent. */
export const calculateValueFromPercentage = (part: Numeric, percent: Numeric): number =>
  Number(part) / (Number(percent) / 100);

/** The share in percent, cut to so many decimals; 0 for a negative value. */
export function getPercentageUpdated(value: Numeric, total: Numeric, digits: number): number {
  if (Number(value) < 0) return 0;
  return Number(cropAfterDecimals(calculatePercentageContribution(value, total) || 0, digits));
}

export const getSizePercentValue = (size: Numeric, percent: Numeric): number =>
  Math.round(Math.abs((Number(size) * Number(percent)) / 100));

/** The largest element, compared as numbers; "" when there is none. */
export function maxValueInArray<Value extends Operand>(
  list: readonly Value[] | null | undefined,
): Value | '' {
  if (!Array.isArray(list) || list.length === 0) return '';
  return list.reduce((max, value) => (numberOf(value) > numberOf(max) ? value : max));
}

/** The element nearest to the target, the first one on a tie; the target when there is none. */
export const nearestValue = (list: readonly number[], target: number): number =>
  list.reduce(
    (nearest, value) => (Math.abs(value - target) < Math.abs(nearest - target) ? value : nearest),
    list[0] ?? target,
  );

/** Tells +0 (positive) from -0. */
export const isPositive = (value: number): boolean => value > 0 || Object.is(value, 0);
