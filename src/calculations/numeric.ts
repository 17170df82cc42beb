import { isNaNum } from '@/config/values/valueTests';

/** A decimal as the exchange sends it: mostly text, sometimes a number. */
export type Numeric = string | number;

export const ZERO = 0;

/** Whether there is no value: absent, or the empty text. */
export const isMissing = (value: unknown): value is null | undefined | '' =>
  value === undefined || value === null || value === '';

/** The number that a value stands for; what is missing or no number counts as 0. */
export function numberOf(value: unknown): number {
  const number = typeof value === 'number' ? value : Number(value ?? 0);
  return Number.isNaN(number) ? 0 : number;
}

/** The fallback stands in for whatever is no number. */
export const defaultTo = <Value, Fallback>(
  value: Value,
  fallback: Fallback,
): NonNullable<Value> | Fallback =>
  value == null || isNaNum(value) ? fallback : (value as NonNullable<Value>);
