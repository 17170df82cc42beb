/** The strike of an option's symbol: code, underlying, strike, expiry. */
export const getStrikePriceFromSymbol = (symbol: string): number => partAsNumber(symbol, 2);

/** Both strikes of a combo's symbol: code, underlying, first strike, second strike, expiry. */
export const getToAndFromStrikePriceFromSymbol = (symbol: string): [number, number] => [
  partAsNumber(symbol, 2),
  partAsNumber(symbol, 3),
];

const partAsNumber = (symbol: string, index: number) =>
  Number(symbol.split('-')[index] || Number.NaN);
