/*
 * Checks the warning for an expected fill far from the mark price, and the deviation of a limit
 * price from the best price of the book.
 */
import { limitPriceCheck, slippageCheck } from './priceChecks';

const FUTURE = { contractType: 'perpetual_futures', markPrice: '100', spotPrice: 100 };
const OPTION = { contractType: 'call_options', markPrice: 10, spotPrice: 1000 };
const TURBO = { ...OPTION, contractType: 'turbo_put_options' };

// A future may stray 5 % from its mark price, and 5.004 % still passes. The option's room grows
// with the spot price: 1.5 is too much at 1000 but not at 4000. A best ask below the mark price
// gives no warning, however high the fill.
it.each([
  ['a future 5 % off', FUTURE, 101, 105, false],
  ['a future 5.004 % off', FUTURE, 101, 105.004, false],
  ['a future 5.01 % off', FUTURE, 101, 105.01, true],
  ['a best ask below the mark price', FUTURE, 99, 120, false],
  ['a mark price that is not loaded yet', { ...FUTURE, markPrice: undefined }, 101, 105, false],
  ['an option 1.5 off, where 1 is allowed', OPTION, 11, 11.5, true],
  ['an option 0.9 off', OPTION, 10.5, 10.9, false],
  ['an option of a high spot price, 1.5 off', { ...OPTION, spotPrice: 4000 }, 11, 11.5, false],
  ['a turbo option 1.5 off', TURBO, 11, 11.5, true],
  ['spot', { ...FUTURE, contractType: 'spot' }, 101, 150, false],
  ['a best level without a price', FUTURE, '', 120, false],
])('slippage when buying: %s', (_name, product, bestAsk, estimatedExecutionPrice, expected) => {
  const book = [{ price: bestAsk, size: 1 }];
  expect(slippageCheck({ ...product, side: 'buy', book, size: 1, estimatedExecutionPrice })).toBe(
    expected,
  );
});

// Selling mirrors buying: the best bid has to lie below the mark price before a low fill counts.
it('warns of a sell far below the mark price', () => {
  const sell = { ...FUTURE, side: 'sell', size: 1, estimatedExecutionPrice: 90 };
  expect(slippageCheck({ ...sell, book: [{ price: 99, size: 1 }] })).toBe(true);
  expect(slippageCheck({ ...sell, book: [{ price: 101, size: 1 }] })).toBe(false);
  expect(slippageCheck({ ...sell, book: [] })).toBe(false);
});

// Buys compare with 100, sells with 99: (88 − 99) ÷ 99 is -11.11 %. A limit better than that price
// gives 0, and so does a buy only 1 % above it.
it.each([
  [101, 'buy', 0],
  [112, 'buy', 12],
  [88, 'buy', 0],
  [88, 'sell', -11.11],
  [112, 'sell', 0],
])('a limit of %s to %s deviates by %s', (limitPrice, side, expected) => {
  expect(limitPriceCheck(limitPrice, 100, 99, side, 10)).toBe(expected);
});

it('has nothing to compare a limit price with in an empty book', () => {
  expect(limitPriceCheck(112, undefined, undefined, 'buy', 10)).toBe(0);
});
