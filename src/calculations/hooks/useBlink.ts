/*
 * Compares a number with that of the previous render, which `usePrevious` holds, and names the
 * direction of the move.
 */
import type { Numeric } from '../numeric';
import { usePrevious } from './usePrevious';

export const BlinkType = {
  NEGATIVE: 'negative',
  NEUTRAL: 'neutral',
  POSITIVE: 'positive',
} as const;
export type BlinkType = (typeof BlinkType)[keyof typeof BlinkType];

/** Which way a value has moved since the last render. */
export function useBlink(value?: Numeric | null): BlinkType {
  // A missing value counts as 0, so a first render with 5 is POSITIVE.
  const previous = Number(usePrevious(value) ?? 0);
  const current = Number(value ?? 0);
  if (previous === current) return BlinkType.NEUTRAL;
  return previous < current ? BlinkType.POSITIVE : BlinkType.NEGATIVE;
}
