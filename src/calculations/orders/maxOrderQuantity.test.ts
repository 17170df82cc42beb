/*
 * Checks how much a balance can cover for futures, spreads, options, swaps and spot, and how such
 * an amount becomes whole contracts. The balance is divided by what one unit costs in margin,
 * premium and fees, or by its price for spot. The last table then brings in the position already
 * held and the size limit.
 */
import {
  calculateMaxQuantityForFutures,
  calculateMaxQuantityForIRS,
  calculateMaxQuantityForOptions,
  calculateMaxQuantityForSpots,
  calculateMaxQuantityForSpreads,
  calculatePositionAdjustedMaxQuantity,
} from './maxOrderQuantity';

const FUTURE = { productBalance: 1000, leverage: 10, takerCommissionRate: 0.0005, limitPrice: 500 };

it('covers the margin and both fees of a future', () => {
  // 1 ÷ 10 + 2 × 0.0005 = 0.101
  const vanilla = { ...FUTURE, notionalType: 'vanilla' };
  // A balance of 1000 covers a notional of about 9901, which at 500 is about 19.8 units.
  expect(calculateMaxQuantityForFutures('buy', vanilla)).toBeCloseTo(1000 / 0.101 / 500);
  const inverse = { ...FUTURE, productBalance: 0.1, notionalType: 'inverse' };
  // An inverse balance is in coin, so the price multiplies: 0.1 ÷ 0.101 × 500.
  expect(calculateMaxQuantityForFutures('buy', inverse)).toBeCloseTo(495.0495);
  const spread = { ...FUTURE, spotPrice: 500 };
  expect(calculateMaxQuantityForSpreads('sell', spread)).toBeCloseTo(1000 / 0.101 / 500);
});

it('covers the premium of a bought option and the margin of a sold one', () => {
  const option = {
    productBalance: 105,
    spotPrice: 500,
    takerCommissionRate: 0.001,
    limitPrice: 4,
    leverage: 25,
  };
  // One unit costs the premium of 4 plus two fees of 500 × 0.001, together 5, and 105 ÷ 5 = 21.
  expect(calculateMaxQuantityForOptions('buy', option)).toBeCloseTo(21);
  // A seller needs 500 ÷ 25 = 20 of margin plus the same fees, so 105 ÷ 21 = 5.
  expect(calculateMaxQuantityForOptions('sell', option)).toBeCloseTo(5);
});

describe('swaps', () => {
  // The time to settlement counts from now; the frozen clock leaves the base swap exactly one
  // year.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-01-01T00:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  const SWAP = {
    productBalance: 10,
    leverage: 2,
    takerCommissionRate: 0,
    limitPrice: 6,
    markPrice: 8,
    floatingRateMin: -2,
    floatingRateMax: 16,
    settlementTime: '2027-01-01T00:00:00Z',
    notionalType: 'vanilla',
  };

  // 10 ÷ 0.05 = 200. Half a year halves the risk and doubles the quantity, and the inverse swap
  // multiplies it by the spot price of 3.
  it.each([
    // (8 + 2) % ÷ 2 for one year = 0.05
    ['buy', SWAP, 200],
    // (16 − 6) % ÷ 2
    ['sell', SWAP, 200],
    ['buy', { ...SWAP, settlementTime: '2026-07-02T12:00:00Z' }, 400],
    ['buy', { ...SWAP, notionalType: 'inverse', spotPrice: 3 }, 600],
  ])('cover the rate at risk until settlement: %s', (side, swap, expected) => {
    expect(calculateMaxQuantityForIRS(side, swap)).toBeCloseTo(expected);
  });
});

const BOOK = [
  { price: 100, size: 1 },
  { price: 110, size: 1 },
];
const WALLET = { quotingBalance: 210, underlyingBalance: 2 };

// 210 pays for both levels, 100 + 110, hence 2 units; selling 2 units into the same book brings in
// 210.
it.each([
  ['a buy at a limit price', 'buy', { ...WALLET, limitPrice: 70 }, 3],
  ['a buy from the book', 'buy', { ...WALLET, book: BOOK }, 2],
  ['a buy in the quote currency', 'buy', { ...WALLET, book: BOOK, isQuoteAsset: true }, 210],
  ['a sell', 'sell', { ...WALLET, book: BOOK }, 2],
  ['a sell in the quote currency', 'sell', { ...WALLET, book: BOOK, isQuoteAsset: true }, 210],
  ['no price at all', 'buy', { ...WALLET, limitPrice: 0, book: [], isQuoteAsset: true }, 0],
])('spot: %s', (_name, side, terms, expected) => {
  expect(calculateMaxQuantityForSpots(side, terms)).toBeCloseTo(expected);
});

// Funds are in units, position and limit in contracts: 2.5 ÷ 0.01 = 250. An opposite position adds
// its 30, giving 280, while one on the same side uses up the limit: 270 − 30 = 240. With infinite
// funds only the limit is left, 1000 − 30 = 970.
it.each([
  ['a buy beside a long', 'buy', 2.5, 30, 1000, 250],
  ['a sell that closes a long first', 'sell', 2.5, 30, 1000, 280],
  ['a buy near the limit', 'buy', 2.5, 30, 270, 240],
  ['a buy that closes a short first', 'buy', 2.5, -30, 1000, 280],
  ['a sell beside a short near the limit', 'sell', 2.5, -30, 270, 240],
  ['an unknown price', 'buy', Number.POSITIVE_INFINITY, 30, 1000, 970],
  ['funds for 57 contracts: 0.57 ÷ 0.01 falls short', 'buy', 0.57, 0, 1000, 57],
  ['no funds', 'buy', 0, 0, 1000, 0],
])('contracts for %s', (_name, side, computedMaxQuantity, position, limit, expected) => {
  const contracts = calculatePositionAdjustedMaxQuantity(side, {
    computedMaxQuantity,
    contractValue: 0.01,
    totalPositionSizeOfAsset: position,
    positionSizeLimitOfAsset: limit,
  });
  // Compared exactly, because rounding 0.57 ÷ 0.01 straight down would lose a contract and give
  // 56.
  expect(contracts).toBe(expected);
});
