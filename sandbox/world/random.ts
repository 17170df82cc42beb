/** A repeatable stream of numbers from 0 up to 1. */
export function seededRandom(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    return scrambled(state);
  };
}

/** The same number from 0 up to 1 for the same parts, whenever it is asked for. */
export function noise(...parts: number[]): number {
  let state = 0x9e3779b9;
  for (const part of parts) state = Math.imul(state ^ (part | 0), 0x85ebca6b) + 0x165667b1;
  return scrambled(state >>> 0);
}

function scrambled(state: number): number {
  let value = Math.imul(state ^ (state >>> 15), state | 1);
  value ^= value + Math.imul(value ^ (value >>> 7), value | 61);
  return ((value ^ (value >>> 14)) >>> 0) / 2 ** 32;
}

/** A normally distributed number, from two of the stream's. */
export function normal(random: () => number): number {
  return Math.sqrt(-2 * Math.log(1 - random())) * Math.cos(2 * Math.PI * random());
}
