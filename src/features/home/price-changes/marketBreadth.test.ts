/*
 * Checks marketBreadth with short tuples instead of full records. breadthOf() makes the products
 * and the ticker lookup out of them and returns the counts as falling, flat, rising, which is the
 * order of the expected arrays.
 */
import type { Product, Ticker } from '@/calculations/records';
import { marketBreadth } from './marketBreadth';

const USD = 1;
const INR = 2;

/** [coin, settling asset, percent within a day; none without a ticker] */
function breadthOf(contracts: [coin: number, settledIn: number, change?: number][]) {
  const products = contracts.map(([underlying_asset_id, settling_asset_id], index) => ({
    symbol: String(index),
    settling_asset_id,
    underlying_asset_id,
  })) as Product[];
  // The symbol is the tuple's index, which leads back to its change. Opening at 10,000 makes one
  // percent 100, so -0.26 closes at 9,974.
  const tickerOf = (symbol: string) => {
    const change = contracts[Number(symbol)]?.[2];
    return change === undefined
      ? undefined
      : ({ open: 10_000, close: 10_000 + 100 * change } as Ticker);
  };
  const breadth = marketBreadth({ products, settlingAssetId: USD, tickerOf });
  return [breadth.negativeCount, breadth.neutralCount, breadth.positiveCount];
}

// The means lie close to the threshold on purpose: 1 and -0.4 give 0.3, which rises, while 0.4 and
// a missing ticker give 0.2, which is flat.
it.each<[string, Parameters<typeof breadthOf>[0], number[]]>([
  [
    'one of each, a quarter being flat',
    [
      [5, USD, 1.2],
      [6, USD, 0.25],
      [7, USD, -0.26],
    ],
    [1, 1, 1],
  ],
  [
    'the mean over the contracts of a coin',
    [
      [5, USD, 1],
      [5, USD, -0.4],
    ],
    [0, 0, 1],
  ],
  [
    'a contract without a ticker as flat',
    [
      [5, USD, 0.4],
      [5, USD],
    ],
    [0, 1, 0],
  ],
  [
    'no contract that is settled in another currency',
    [
      [5, USD, 1],
      [5, INR, -9],
    ],
    [0, 0, 1],
  ],
])('counts %s', (_name, contracts, expected) => {
  expect(breadthOf(contracts)).toEqual(expected);
});
