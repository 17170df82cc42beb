/*
 * Checks average spot prices and the units an amount buys, first on a small fixed book, then on
 * random ones where both ways of counting must agree.
 */
import fc from 'fast-check';
import {
  calculateSpotImpactPrice,
  calculateSpotUnderlyingSize,
  calculateTotalSpotUnderlyingNotional,
  enabledWalletSpotSymbols,
} from './spotImpactPrice';

/**
 * The whole book holds 2 units for 210, hence the average of 105 once an order exceeds it.
 */
const BOOK = [
  { price: '100', size: '1' },
  { price: '110', size: '1' },
];

it.each([
  // 1 + 55 ÷ 110 = 1.5 units
  ['a quote amount of 155', true, BOOK, 155, 155 / 1.5],
  ['a quote amount beyond the book', true, BOOK, 500, 105],
  ['1.5 units', false, BOOK, 1.5, 155 / 1.5],
  ['more units than the book holds', false, BOOK, 5, 105],
  ['no amount', true, BOOK, 0, 0],
  ['no units', false, BOOK, 0, 0],
  ['an empty book', true, [], 155, 0],
  ['a level without a price', true, [{ price: 'x', size: 1 }, ...BOOK], 100, 100],
])('average price of %s', (_name, isInQuote, book, amount, expected) => {
  expect(calculateSpotImpactPrice(isInQuote, book, amount)).toBeCloseTo(expected);
});

// For 420, the first 210 buys 2 units at the average of 105 and the other 210 is priced at the
// worst level, 110.
it.each([
  ['inside the book', 105, BOOK, 105, 1],
  // 210 ÷ 105 + 210 ÷ 110
  ['beyond it, at the worst price', 105, BOOK, 420, 2 + 210 / 110],
  ['from an empty book', 105, [], 420, 0],
])('what an amount buys %s', (_name, price, book, amount, expected) => {
  expect(calculateTotalSpotUnderlyingNotional(price, book, amount)).toBeCloseTo(expected);
});

it('buys nothing at an unknown price', () => {
  expect(calculateSpotUnderlyingSize(0, 100)).toBe(0);
});

it('finds the same average for an amount and for the units that it buys', () => {
  // Minimums of 1 keep the depth and the average above zero, so the divisions below are defined.
  const levels = fc.array(
    fc.record({
      price: fc.integer({ min: 1, max: 1e6 }),
      size: fc.integer({ min: 1, max: 1e4 }),
    }),
    { minLength: 1, maxLength: 20 },
  );
  fc.assert(
    fc.property(levels, fc.integer({ min: 1, max: 1e10 }), (book, amount) => {
      const depth = book.reduce((sum, { price, size }) => sum + price * size, 0);
      const price = calculateSpotImpactPrice(true, book, amount);
      // The average covers only what the book can fill, so the amount is capped at the depth
      // before it is turned into units.
      const units = calculateSpotUnderlyingSize(price, Math.min(amount, depth));
      // Comparing the ratio with 1 makes the tolerance relative, as prices range up to a million.
      expect(calculateSpotImpactPrice(false, book, units) / price).toBeCloseTo(1, 9);
    }),
  );
});

it('lists the index of every asset but the quote', () => {
  const symbols = enabledWalletSpotSymbols('INR');
  // The count follows the list of enabled wallets and changes with it.
  expect(symbols).toHaveLength(8);
  expect(symbols).toEqual(expect.arrayContaining(['.QVXBTINR', '.QVETHINR']));
});
