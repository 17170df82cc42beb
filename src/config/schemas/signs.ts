/**
 * Sign tests that answer false for zero, NaN and non-numbers.
 */
export const isPositive = (value: unknown) => typeof value === 'number' && value > 0;

export const isNegative = (value: unknown) => typeof value === 'number' && value < 0;
