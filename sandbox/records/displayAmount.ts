const UNITS = [
  { size: 1e9, letter: 'B' },
  { size: 1e6, letter: 'M' },
  { size: 1e3, letter: 'K' },
];

/** An amount in dollars the way people read it: $1.23B. */
export function displayAmount(amount: number): string {
  const unit = UNITS.find(({ size }) => amount >= size);
  if (!unit) return `$${amount.toFixed(2)}`;
  return `$${(amount / unit.size).toFixed(2).replace(/\.?0+$/, '')}${unit.letter}`;
}
