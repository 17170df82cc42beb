/*
 * Gathers the percent changes of the contracts by underlying coin, then sorts each coin by its
 * mean into rising, falling or flat. It keeps no state and reads prices through tickerOf, so the
 * caller decides which prices count.
 */
import { numberOf } from '@/calculations/numeric';
import type { Product, Ticker } from '@/calculations/records';

/** In percent. Smaller moves count as none. */
const FLAT = 0.25;

export interface MarketBreadth {
  positiveCount: number;
  negativeCount: number;
  neutralCount: number;
}

interface Market {
  products: readonly Product[];
  settlingAssetId: number | undefined;
  tickerOf: (symbol: string) => Partial<Ticker> | undefined;
}

/** How many coins rose and fell within a day. What a coin did is the mean over its contracts. */
export function marketBreadth({ products, settlingAssetId, tickerOf }: Market): MarketBreadth {
  const changes = new Map<number | undefined, number[]>();
  for (const { symbol, settling_asset_id, underlying_asset_id } of products) {
    // Without the first check, an unknown settling asset would match contracts that have none
    // either.
    if (settlingAssetId === undefined || settling_asset_id !== settlingAssetId) continue;
    const { close, open } = tickerOf(symbol) ?? {};
    const [last, first] = [numberOf(close), numberOf(open)];
    // A missing or zero price gives 0, which also avoids dividing by zero. The contract still
    // enters its coin's mean and draws it towards flat.
    const change = last && first ? ((last - first) * 100) / first : 0;
    changes.set(underlying_asset_id, [...(changes.get(underlying_asset_id) ?? []), change]);
  }

  const breadth = { positiveCount: 0, negativeCount: 0, neutralCount: 0 };
  for (const ofCoin of changes.values()) {
    // A coin enters the map together with its first change, so the length is at least one.
    const mean = ofCoin.reduce((sum, change) => sum + change, 0) / ofCoin.length;
    // Exactly 0.25 either way is still flat.
    if (mean > FLAT) breadth.positiveCount += 1;
    else if (mean < -FLAT) breadth.negativeCount += 1;
    else breadth.neutralCount += 1;
  }
  return breadth;
}
