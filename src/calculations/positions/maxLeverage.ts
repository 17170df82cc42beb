import type { Numeric } from '../numeric';

export const MIN_LEVERAGE = 0.1;

/** The highest whole leverage for an initial margin in percent; nothing without a margin. */
export function maxLeverage(initialMargin?: Numeric | null): number | undefined {
  const margin = Number(initialMargin);
  if (!margin) return undefined;
  // Margins count by their whole percents; below one percent there is none to count by.
  return Math.floor(100 / (Math.abs(margin) < 1 ? margin : Math.trunc(margin)));
}
