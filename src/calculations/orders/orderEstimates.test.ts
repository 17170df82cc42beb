/*
 * Checks the price estimates for market orders, the value of an order and the contracts that a
 * premium buys. The table of derivative prices runs each row through two functions, which must
 * agree to the tick. A property test adds random books, since fixed rows can't cover each way in
 * which an order ends inside, at or beyond a level. Spot has its own case, because its order size
 * may come in either currency.
 */
import fc from 'fast-check';
import { ContractType, NotionalType } from '@/config/constants/trading';
import { calculateImpactPriceFromPremium, calculateImpactPriceFromQuantity } from './impactPrice';
import {
  calculateEstimatedExecutionPrice,
  calculateEstimatedMarketPrice,
  calculateOrderValueByContractType,
} from './orderEstimates';

const level = (price: number | string, size: number | string) => ({ price, size });
/**
 * Strings and numbers are mixed on purpose of coverage: both forms must give the same arithmetic.
 */
const ASKS = [level('100', '2'), level('101', 3)];

it.each([
  // (2 × 100 + 2 × 101) ÷ 4
  ['part of the second level', ASKS, 4, 'vanilla', 0.5, 100.5],
  // (2 × 100 + 3 × 101) ÷ 5 = 100.6
  ['more than the book holds', ASKS, 10, 'vanilla', 0.5, 100.5],
  // 2 ÷ (1 ÷ 100 + 1 ÷ 200) = 133.33…
  ['an inverse product', [level(100, 1), level(200, 1)], 2, 'inverse', 0.01, 133.33],
  ['one level whose price lies on the tick', [level(100.3, 9)], 7, 'vanilla', 0.1, 100.3],
  ['one inverse level on the tick', [level(100.3, 9)], 7, 'inverse', 0.1, 100.3],
  ['filler rows', [level(0, 0), ...ASKS], 2, 'inverse', 0.5, 100],
  ['an empty book', [], 4, 'vanilla', 0.5, 250.25],
])('estimated price of %s', (_name, orderBook, orderSize, notionalType, tickSize, expected) => {
  const terms = { markPrice: 250.25, notionalType, tickSize };
  expect(calculateEstimatedMarketPrice({ ...terms, orderBook, orderSize })).toBe(expected);
  expect(calculateImpactPriceFromQuantity(orderSize, { ...terms, book: orderBook })).toBe(expected);
});

// Null and undefined differ here: a null mark price leads on to the book and ends at 0, an
// undefined one is returned as it is.
it('has no estimated price without a book and a mark price', () => {
  const order = { orderBook: [], orderSize: 4, tickSize: 0.5 };
  expect(calculateEstimatedMarketPrice({ ...order, markPrice: null })).toBe(0);
  expect(calculateEstimatedMarketPrice(order)).toBeUndefined();
  expect(calculateImpactPriceFromQuantity(4, { tickSize: 0.5 })).toBe(0);
});

it('never fills outside the prices of the book', () => {
  const levels = fc.array(
    fc.record({
      price: fc.double({ min: 1, max: 1e5, noNaN: true }),
      size: fc.integer({ min: 1, max: 1e6 }),
    }),
    { minLength: 1, maxLength: 20 },
  );
  // Order sizes reach 1e7 while one level holds at most 1e6, so both partly used and exhausted
  // books occur.
  fc.assert(
    fc.property(
      levels,
      fc.integer({ min: 1, max: 1e7 }),
      fc.constantFrom('vanilla', 'inverse'),
      (orderBook, orderSize, notionalType) => {
        const tickSize = 0.01;
        const price = Number(
          calculateEstimatedMarketPrice({ orderBook, orderSize, notionalType, tickSize }),
        );
        const prices = orderBook.map((entry) => entry.price);
        // Rounding down may take the price up to one tick below the cheapest level; upwards only
        // floating-point error needs room.
        expect(price).toBeGreaterThanOrEqual(Math.min(...prices) - tickSize);
        expect(price).toBeLessThanOrEqual(Math.max(...prices) * (1 + 1e-9));
      },
    ),
  );
});

// 1 × 100 + 0.5 × 110 = 155, so both units describe the same order and must give the same average,
// about 103.33.
it('turns a spot amount in the quote currency into the underlying first', () => {
  const orderBook = [level(100, 1), level(110, 1)];
  const price = (isQuantityInQuote: boolean, orderSize: number) =>
    calculateEstimatedExecutionPrice('spot', isQuantityInQuote, { orderBook, orderSize });
  // 155 buys 1 at 100 and 0.5 at 110
  expect(price(true, 155)).toBeCloseTo(155 / 1.5);
  expect(price(false, 1.5)).toBeCloseTo(155 / 1.5);
  expect(price(false, 0)).toBe(0);
});

// The negative size marks a sale, but the value stays positive. Vanilla multiplies, 0.003 × 60000
// = 180, inverse divides, 0.003 ÷ 0.5 = 0.006, and an inverse price of 0 must give 0 instead of
// Infinity.
it.each([
  [ContractType.PERPETUAL_FUTURES, NotionalType.VANILLA, 60000, 180],
  [ContractType.PERPETUAL_FUTURES, NotionalType.INVERSE, 0.5, 0.006],
  [ContractType.PERPETUAL_FUTURES, NotionalType.INVERSE, 0, 0],
  [ContractType.SPREADS, NotionalType.VANILLA, 10, 0.03],
  [ContractType.CALL_OPTIONS, NotionalType.VANILLA, 500, 0.003],
  [ContractType.PUT_OPTIONS_TURBO, NotionalType.VANILLA, 500, 0.003],
  [ContractType.INTEREST_RATE_SWAPS, NotionalType.VANILLA, 5, 0.003],
])('value of 3 sold contracts of 0.001: %s, %s at %s', (type, notionalType, price, expected) => {
  const order = { contractValue: '0.001', notionalType, price, size: -3 };
  expect(calculateOrderValueByContractType(type, order)).toBeCloseTo(expected, 8);
});

// The first level costs 10 × 5 = 50. A premium of 60 reaches the second, where both levels average
// 11 and 60 ÷ 11 leaves 5 whole contracts; 40 ÷ 10 gives 4.
it.each([
  ['stops after the level that exceeds it', 60, { impactPrice: 11, totalContracts: 5 }],
  ['stays in the first level', 40, { impactPrice: 10, totalContracts: 4 }],
])('a premium %s', (_name, premium, expected) => {
  const book = [level(10, 5), level(12, 5)];
  expect(calculateImpactPriceFromPremium(premium, { book, contractValue: 1 })).toEqual(expected);
});

it('buys nothing from an empty book', () => {
  expect(calculateImpactPriceFromPremium(60, { book: [], contractValue: 1 })).toEqual({
    impactPrice: 0,
    totalContracts: 0,
  });
});
