/*
 * Checks what profit is measured against: equity for futures, cost for bought options, equity less
 * premium for sold ones.
 */
import { getROE } from './returnOnEquity';

// Both option returns are 20 %: 10 ÷ 50 and 30 ÷ 150.
it.each([
  ['a future', 'perpetual_futures', 5, 10, 200, '2.50'],
  ['a future without equity', 'perpetual_futures', 5, 10, 0, '0.00'],
  // cost 5 × 10
  ['a bought option', 'call_options', 10, 5, 200, 20],
  // 200 − 50
  ['a sold option', 'call_options', 30, -5, 200, 20],
  ['a sold option, its premium above the equity', 'put_options', 30, -5, 40, 0],
  ['a swap', 'interest_rate_swaps', 30, 5, 40, 0],
])('return on equity of %s', (_name, contractType, unrealizedPnl, size, equity, expected) => {
  const position = { contractValue: 1, entryPrice: 10 };
  expect(getROE({ ...position, contractType, unrealizedPnl, size, equity })).toBe(expected);
});
