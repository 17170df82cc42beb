import { chunk } from 'es-toolkit/array/chunk';
import { sum } from 'es-toolkit/math/sum';

/** In milliseconds. */
export function timeOf(work: () => unknown): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

export function median(times: readonly number[]): number {
  const sorted = [...times].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}

const ROUNDS_TOGETHER = 100;

/** The middle of times added up in groups, because some clocks know whole milliseconds only. */
export const typical = (times: readonly number[]) =>
  median(chunk(times, ROUNDS_TOGETHER).map(sum)) / ROUNDS_TOGETHER;
