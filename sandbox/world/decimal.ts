/** Amounts are kept to eight decimals, so that sums of many small changes stay exact. */
export function rounded(value: number): number {
  return Math.round(value * 1e8) / 1e8;
}

// The quotient may lie a hair beside a whole number: 100.3 / 0.1 is 1002.9999…
const HAIR = 1e-6;

export function floorTo(value: number, step: number): number {
  return rounded(Math.floor(value / step + HAIR) * step);
}

export function ceilTo(value: number, step: number): number {
  return rounded(Math.ceil(value / step - HAIR) * step);
}

export function roundTo(value: number, step: number): number {
  return rounded(Math.round(value / step) * step);
}

export function isMultipleOf(value: number, step: number): boolean {
  return Math.abs(value / step - Math.round(value / step)) < HAIR;
}

/** A decimal as it travels: text, never with an exponent. */
export function decimalText(value: number): string {
  const text = value.toFixed(8).replace(/\.?0+$/, '');
  return text === '-0' ? '0' : text;
}
