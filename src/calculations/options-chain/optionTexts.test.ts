/*
 * Pins the display texts of option quantities, prices, volatilities and greeks as exact strings,
 * because trailing zeros carry the precision. The last test reads strikes back out of a combo
 * symbol.
 */
import { getToAndFromStrikePriceFromSymbol } from './optionSymbols';
import {
  getBestAskOrBuyValue,
  getBidOrAskQuantity,
  getIvInPercent,
  optionsDisplayValueFormatter,
} from './optionTexts';

// An empty size takes its decimals from the asset's fallback contract value, not from the one
// passed. 1200 × 0.001 keeps three decimals: 1.200.
it.each([
  ['', '0.001', 'BTC', '0.000'],
  [undefined, '0.01', 'ETH', '0.00'],
  ['1200', '0.001', 'BTC', '1.200'],
  ['3', '0.1', 'BTC', '0.3'],
  ['5', '1', 'BTC', '5'],
])('%s contracts of %s %s are %s', (size, contractValue, assetSymbol, expected) => {
  expect(getBidOrAskQuantity(size, contractValue, assetSymbol)).toBe(expected);
});

it('writes prices by the tick size and volatilities in percent', () => {
  expect(getBestAskOrBuyValue('2480', '0.5')).toBe('2480.0');
  expect(getBestAskOrBuyValue('', '0.5')).toBeUndefined();
  expect(getIvInPercent('0.5')).toBe('50.0%');
  expect(getIvInPercent(0)).toBeUndefined();
});

// At two decimals -0.004 rounds to zero and loses its sign, while -0.006 rounds to -0.01.
it.each([
  ['theta', '-0.004', '0.00'],
  ['theta', '-0.006', '-0.01'],
  ['gamma', '-0.000001', '0.00000'],
])('writes a %s of %s as %s, for zero has no sign', (greek, value, expected) => {
  expect(optionsDisplayValueFormatter(value, `greeks.${greek}`, false)).toBe(expected);
});

it('reads both strikes of a combo', () => {
  expect(getToAndFromStrikePriceFromSymbol('CS-BTC-96000-100000-300126')).toEqual([96000, 100000]);
  expect(getToAndFromStrikePriceFromSymbol('C-BTC')).toEqual([Number.NaN, Number.NaN]);
});
