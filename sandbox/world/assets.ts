/**
 * Holds the assets and the opening prices of their markets as fixed tables, with a lookup by
 * symbol. The prices name their asset by symbol and not by id, so the two tables have to agree on
 * the spelling. USD, INR and USDT have no opening price.
 */
export interface Asset {
  id: number;
  symbol: string;
  precision: number;
  minimumPrecision: number;
  sortPriority: number;
}

export const ASSETS: readonly Asset[] = [
  { id: 1, symbol: 'USD', precision: 2, minimumPrecision: 2, sortPriority: 1 },
  { id: 2, symbol: 'INR', precision: 2, minimumPrecision: 2, sortPriority: 2 },
  { id: 7, symbol: 'USDT', precision: 2, minimumPrecision: 2, sortPriority: 3 },
  { id: 3, symbol: 'BTC', precision: 8, minimumPrecision: 4, sortPriority: 4 },
  { id: 4, symbol: 'ETH', precision: 8, minimumPrecision: 4, sortPriority: 5 },
  { id: 5, symbol: 'SOL', precision: 8, minimumPrecision: 3, sortPriority: 6 },
  { id: 6, symbol: 'XRP', precision: 8, minimumPrecision: 2, sortPriority: 7 },
  { id: 8, symbol: 'DOGE', precision: 8, minimumPrecision: 2, sortPriority: 8 },
];

/**
 * Throws for an unknown symbol, so callers need not check for undefined; upper and lower case
 * matter.
 */
export function assetBySymbol(symbol: string): Asset {
  const asset = ASSETS.find((candidate) => candidate.symbol === symbol);
  if (!asset) throw new Error(`No asset ${symbol}`);
  return asset;
}

export const INR_PER_USD = 88.5;

/** What an underlying is worth when the market opens, and the day that lies behind it. */
export interface OpeningPrice {
  asset: string;
  price: number;
  step: number;
  dayAgo: number;
  usdIndexId: number;
  inrIndexId: number;
}

/**
 * The days behind them differ: BTC has risen by 1500, ETH has fallen by 50 and SOL stands where it
 * stood.
 */
export const OPENING_PRICES: readonly OpeningPrice[] = [
  { asset: 'BTC', price: 95990.5, step: 0.5, dayAgo: 94490.5, usdIndexId: 51, inrIndexId: 61 },
  { asset: 'ETH', price: 3299.5, step: 0.05, dayAgo: 3349.5, usdIndexId: 52, inrIndexId: 62 },
  { asset: 'SOL', price: 185.02, step: 0.01, dayAgo: 185.02, usdIndexId: 53, inrIndexId: 63 },
  { asset: 'XRP', price: 2.4, step: 0.0001, dayAgo: 2.36, usdIndexId: 54, inrIndexId: 64 },
  { asset: 'DOGE', price: 0.3204, step: 0.00001, dayAgo: 0.2865, usdIndexId: 55, inrIndexId: 65 },
];

/**
 * BTC is spelled XBT here, so it gives .QVXBTUSD where ETH gives .QVETHUSD.
 */
export function indexSymbol(asset: string, quote: 'USD' | 'INR'): string {
  return asset === 'BTC' ? `.QVXBT${quote}` : `.QV${asset}${quote}`;
}
