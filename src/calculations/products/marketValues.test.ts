/*
 * Checks price changes, volume texts and plain-decimal prices for ordinary, missing and zero
 * input.
 */
import {
  getOIValueWithCurrencySymbol,
  lastPriceChange,
  lastPriceValue,
  productVolume,
} from './marketValues';

it.each([
  ['perpetual_futures', 110, '100', 10],
  ['interest_rate_swaps', 5.5, 5, 0.5],
  ['perpetual_futures', 110, undefined, null],
  ['perpetual_futures', 0, 100, null],
])('%s moved from %s', (contractType, close, open, expected) => {
  // The same kind of rise reads as 10 percent for a future but as 0.5 points for a swap.
  expect(lastPriceChange(contractType, close, open)).toBe(expected);
});

it.each([
  ['nothing', undefined, false, false, '$0.00'],
  ['nothing in rupees', '', false, true, '₹0.00'],
  ['zero as text', '0', false, false, '$0.00'],
  ['an amount', '2500', false, false, '$2.5K'],
  ['a plain amount', 2500, true, false, '2500.00'],
])('volume of %s', (_name, value, isPlain, isInRupees, expected) => {
  expect(productVolume(value, isPlain, isInRupees)).toBe(expected);
  // Open interest must stay identical to volume, so both share one table.
  expect(getOIValueWithCurrencySymbol(value, isPlain, isInRupees)).toBe(expected);
});

it('writes tiny prices out', () => {
  // JavaScript itself would write this number as 1.2e-7.
  expect(lastPriceValue(1.2e-7)).toBe('0.00000012');
  expect(lastPriceValue(undefined)).toBeNull();
});
