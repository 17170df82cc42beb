/*
 * Checks that leverage is cut to whole numbers: 100 ÷ 3 gives 33.
 */
import { maxLeverage } from './maxLeverage';

it.each([
  ['2', 50],
  [3, 33],
  ['0.5', 200],
  ['0', undefined],
  [undefined, undefined],
])('an initial margin of %s percent allows %s', (margin, expected) => {
  expect(maxLeverage(margin)).toBe(expected);
});
