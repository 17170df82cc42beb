/*
 * Pins the texts that amounts are turned into: comma groups, Indian and international units, and
 * currency forms. The tables concentrate on values next to a unit boundary, on negative values
 * that round to zero and on input that is no number. The compact currency amounts are kept in one
 * shared table, because they run twice: once with the engine as it is and once with a replaced
 * Intl.NumberFormat, and both runs must give the same texts.
 */
import {
  extractSymbol,
  formatNegativeCurrency,
  formatNumberIntlSystem,
  formatNumberToIndianSystem,
  numberCommaSeparator,
  numberPrettified,
  prettifyINR,
  prettifyUSD,
} from './numberFormat';

// The minus is not counted as a digit, so "-123456.7" gets no comma right behind its sign.
// "12,345" is refused because Number() cannot read a text that already has commas.
it.each([
  [1234567, 0, '1,234,567'],
  ['1234.5', 2, '1,234.50'],
  ['1234.56789', 2, '1,234.56789'],
  [5, 2, '5'],
  ['0.000', 3, '0.00'],
  [-0, 1, '0.0'],
  ['-1234', 0, '-1,234'],
  ['-123456.7', 0, '-123,456.7'],
  ['.5', 2, '.50'],
  [1e-7, 0, '0.0000001'],
  ['12,345', 0, '-'],
  [undefined, 2, '-'],
])('numberCommaSeparator: %s with %s decimals is %s', (value, decimals, expected) => {
  expect(numberCommaSeparator(value, decimals)).toBe(expected);
});

// 99999 is below one lakh, so it is divided by 1000, and 99.999 then rounds to "100.00K" without
// moving up to "1.00L".
it.each([
  [12345678, '1.23Cr', '12.35M'],
  [1234567, '12.35L', '1.23M'],
  [100000, '1.00L', '100.00K'],
  [99999, '100.00K', '100.00K'],
  [9999999, '100.00L', '10.00M'],
  ['999', '999.00', '999.00'],
  [-250000, '-2.50L', '-250.00K'],
  ['123456789012', '12345.68Cr', '123.46B'],
  [0, '0.00', '0.00'],
  [-0.004, '0.00', '0.00'],
  ['x', '-', '-'],
])('%s is %s in Indian and %s in international units', (value, indian, international) => {
  expect(formatNumberToIndianSystem(value)).toBe(indian);
  expect(formatNumberIntlSystem(value)).toBe(international);
});

// Here rounding does change the unit: 999.999 becomes 1000, which is rewritten as 1 with the next
// suffix. "1e20" lies beyond the safe integers and "$0.00" does not start with a number, so both
// come back untouched.
it.each([
  [1234, '1.23K'],
  [1000, '1K'],
  ['1500000.4', '1.5M'],
  [999999, '1M'],
  [999.999, '1K'],
  [123456789, '123.46M'],
  [-2500, '-2.5K'],
  [0, '0'],
  [-0.004, '0'],
  [999, '999'],
  [Number.MAX_SAFE_INTEGER, '9.01P'],
  ['1e20', '1e20'],
  ['$0.00', '$0.00'],
])('numberPrettified: %s is %s', (value, expected) => {
  expect(numberPrettified(value)).toBe(expected);
});

it('writes the international form with all its decimals', () => {
  expect(numberPrettified(1500000, 3, true)).toBe('1.500M');
});

const four = { minimumFractionDigits: 4, maximumFractionDigits: 4 };
/**
 * A maximum alone is enough: the default minimum of 2 is lowered to it, so 12 is written without
 * decimals.
 */
const none = { maximumFractionDigits: 0 };

const compactAmounts = [
  [12345678, undefined, '₹1.23Cr', '$12.35M'],
  [-1234, undefined, '-₹1.23K', '-$1.23K'],
  ['1234', four, '₹1.2340K', '$1.2340K'],
  [12, none, '₹12', '$12'],
  [-0.004, undefined, '₹0.00', '$0.00'],
  [-0.4, none, '₹0', '$0'],
  [undefined, undefined, '₹0.00', '$0.00'],
] as const;

it.each(compactAmounts)('%s with %s is %s and %s', (value, digits, rupees, dollars) => {
  expect(prettifyINR(value, digits)).toBe(rupees);
  expect(prettifyUSD(value, digits)).toBe(dollars);
});

// Either way the support test must fail, so that the amounts come from the module's own unit
// tables.
it.each([
  [
    'ignores compact notation',
    (original: typeof Intl.NumberFormat) => (locale: string, options: Intl.NumberFormatOptions) =>
      new original(locale, { ...options, notation: 'standard' }),
  ],
  [
    'refuses it',
    () => () => {
      throw new RangeError('notation');
    },
  ],
])('writes the same amounts where the script engine %s', (_name, replace) => {
  const original = Intl.NumberFormat;
  Intl.NumberFormat = replace(original) as unknown as typeof original;
  try {
    // The formatters remember the result of their support test and their Intl objects at module
    // level. Only a fresh copy of the module, loaded and used while the replacement is in place,
    // tests again.
    jest.isolateModules(() => {
      const fresh = require('./numberFormat') as typeof import('./numberFormat');
      for (const [value, digits, rupees, dollars] of compactAmounts) {
        expect(fresh.prettifyINR(value, digits)).toBe(rupees);
        expect(fresh.prettifyUSD(value, digits)).toBe(dollars);
      }
    });
  } finally {
    // Restored even when an expectation fails, or later tests would run with the replaced
    // constructor.
    Intl.NumberFormat = original;
  }
});

// The unit is what follows the number in the text. The number is stripped of commas first, so
// "1234" is not found in "₹1,234" and there is no unit to keep.
it.each([
  ['$-1.23K', '$', '-$1.23K'],
  ['₹-12.35L', undefined, '-₹12.35L'],
  ['₹0', undefined, '₹0.00'],
  ['₹-0.004', undefined, '₹0.00'],
  ['₹1,234', undefined, '₹1234.00'],
  ['-', undefined, '-'],
])('formatNegativeCurrency: %s with %s is %s', (text, symbol, expected) => {
  expect(formatNegativeCurrency(text, symbol)).toBe(expected);
});

it('finds the underlying of an option symbol', () => {
  expect(['C-BTC-60000-050324', 'BTCUSD'].map(extractSymbol)).toEqual(['BTC', '']);
});
