/*
 * Pins decimal rounding where binary numbers go wrong. Each function is run on values that carry
 * noise from earlier arithmetic, on exact ties, on negative values and on numbers too long for a
 * double. These cases cover both ways of calculating: scaled whole units for ordinary sizes and
 * Big for the rest. Results are compared as texts wherever padding and notation matter, and one
 * exhaustive loop checks that values already on a step stay there.
 */
import {
  addZeroesUntilCorrectPrecision,
  afterDecimalLength,
  convertExponentialToDecimal,
  cropAfterDecimals,
  decimalHandle,
  decimalMultiplication,
  removeDecimalDigits,
  round,
  roundByNumberValue,
  roundByTickOrContractSize,
  toFixed,
} from './precision';

// 0.29 * 100 is 28.999999999999996 and would be cut to 28 without the small slack added before
// flooring. The 20-digit text exceeds the limit for scaled units and goes to Big as a text, since
// Number() would lose its last digits.
it.each([
  ['cuts, never rounds', '0.0189', 3, '0.018'],
  ['drops the noise of a product', 0.018000000000000002, 4, '0.018'],
  ['lifts a product that fell just short', 0.29 * 100, 0, '29'],
  ['lifts a short text as well', String(0.7 * 0.1), 5, '0.07'],
  ['cuts negative numbers toward zero', -1.239, 2, '-1.23'],
  ['has no negative zero', -0.001, 2, '0'],
  ['keeps a tiny number in plain notation', 1.29e-7, 8, '0.00000012'],
  ['keeps small prices whole without a count', '0.00000801', undefined, '0.00000801'],
  ['keeps every digit of a long text', '12345678901234567890.129', 2, '12345678901234567890.12'],
  ['keeps a long fraction', '0.123456789012345678', 17, '0.12345678901234567'],
  ['keeps whole numbers', 96000, 2, '96000'],
  ['shows an endless number', Number.POSITIVE_INFINITY, 2, 'Infinity'],
  ['shows nothing for a missing value', undefined, 2, '-'],
  ['shows nothing for words', 'abc', 2, '-'],
])('cropAfterDecimals %s', (_name, value, digits, expected) => {
  expect(cropAfterDecimals(value, digits)).toBe(expected);
});

// 1.005 * 100 falls a hair short of 100.5; the slack of about 9e-14 closes that gap, and the tie
// goes up to 1.01. 1.00499999999 misses the tie by about 1e-9, far more than the slack, and stays
// 1.
it.each([
  ['a tie goes up', 2.5, 0, undefined, '3'],
  ['a negative tie goes down', -2.5, 0, undefined, '-3'],
  ['a tie that a double cannot hold', 1.005, 2, undefined, '1.01'],
  ['just below a tie', 1.00499999999, 2, undefined, '1'],
  ['a tie far behind the point', '0.000000125', 8, undefined, '0.00000013'],
  ['a tie in a long number', '9007199254740993.125', 2, undefined, '9007199254740993.13'],
  ['down', 9.99, 1, 'floor', '9.9'],
  ['down below zero', -9.91, 1, 'floor', '-10'],
  ['down from noise below a whole number', 4.35 * 100, 0, 'floor', '435'],
  ['down in a long negative number', '-9007199254740993.121', 2, 'floor', '-9007199254740993.13'],
] as const)('round: %s', (_name, value, digits, mode, expected) => {
  expect(round(value, digits, mode)).toBe(expected);
});

// The quotient is brought to a whole number of steps, so its noise decides floor and ceil: 0.07 /
// 0.01 gives slightly more than 7, and a bare ceil would answer 0.08. Above 1e12 steps, as with
// 85254.29 at 1e-10, the value is taken to 15 significant digits and divided by Big instead.
it.each([
  ['between two ticks', 100.37, 0.5, undefined, '100.5'],
  ['halfway', 100.25, 0.5, undefined, '100.5'],
  ['halfway below zero', -100.25, 0.5, undefined, '-100.5'],
  ['with the decimals of the step', 96000, '0.05', undefined, '96000.00'],
  ['down', 100.99, 0.5, 'floor', '100.5'],
  ['up', 10.909, 1, 'ceil', '11'],
  ['down, on the step: 100.3 / 0.1 falls short', 100.3, 0.1, 'floor', '100.3'],
  ['up, on the step: 0.07 / 0.01 goes over', 0.07, 0.01, 'ceil', '0.07'],
  ['up, an average that is noise above the step', 100.00000000000003, 0.5, 'ceil', '100.0'],
  ['down below zero', -0.3, 0.5, 'floor', '-0.5'],
  ['a step above 1', 1234, 5, undefined, '1235'],
  ['a step in exponent notation', '0.00000123', 1e-7, undefined, '0.0000012'],
  [
    'more digits than a number counts exactly',
    123456789012.34,
    1e-7,
    undefined,
    '123456789012.3400000',
  ],
  ['down, a notional at a very fine tick', 85254.29, 1e-10, 'floor', '85254.2900000000'],
  ['up, a notional at a very fine tick', -73240640.59, 1e-7, 'ceil', '-73240640.5900000'],
  ['without a step', 12.345, 0, undefined, '12.345'],
  ['a missing price', null, 0.5, undefined, '-'],
  ['an endless step', 96000, Number.POSITIVE_INFINITY, undefined, '96000'],
] as const)('roundByTickOrContractSize: %s', (_name, value, step, mode, expected) => {
  expect(roundByTickOrContractSize(value, step, mode)).toBe(expected);
});

// A price already on its step must survive floor and ceil as well, or rounding it a second time
// would move it by a whole step.
it('finds every multiple of a step on its own step, whichever way it rounds', () => {
  // Misses are collected so that a failure lists all of them, not just the first.
  const missed: unknown[] = [];
  for (const [digits, step] of [
    [1, 0.1],
    [2, 0.05],
    [3, 0.001],
  ] as const) {
    for (let count = 1; count <= 3000; count++) {
      // The product has noise of its own, such as 3 * 0.1 = 0.30000000000000004; passing it
      // through toFixed gives the double that the written price 0.3 would have.
      const price = Number((count * step).toFixed(digits));
      for (const mode of [undefined, 'floor', 'ceil'] as const) {
        const rounded = roundByTickOrContractSize(price, step, mode);
        // Compared as numbers, because the result is padded to the decimals of the step: "1.0" for
        // 1.
        if (Number(rounded) !== price) missed.push({ price, step, mode, rounded });
      }
    }
  }
  expect(missed).toEqual([]);
});

// The precision 0.05 has a fraction, so it is taken as a tick size and means two decimals. Padding
// works on the text itself, which is why the commas of "1,234.5" survive.
it.each([
  ['pads', 0, 2, '0.00'],
  ['leaves a longer fraction', '1.2345', 2, '1.2345'],
  ['takes grouped texts', '1,234.5', 3, '1,234.500'],
  ['takes a trailing point', '5.', 2, '5.00'],
  ['takes a tick size', '96000', 0.05, '96000.00'],
  ['writes a tiny number out', 1e-7, 8, '0.00000010'],
  ['leaves what is no number', '-', 2, '-'],
  ['adds no point for 0', 7, 0, '7'],
])('addZeroesUntilCorrectPrecision %s', (_name, value, precision, expected) => {
  expect(addZeroesUntilCorrectPrecision(value, precision)).toBe(expected);
});

// 0.1 × 3 is counted as 1 × 3 tenths, which avoids 0.30000000000000004. The two factors with eight
// decimals give about 1.2e17 units, over the limit of 1e14, and are multiplied by Big.
it.each([
  [0.1, 3, 0.3],
  ['0.001', 1005, 1.005],
  [1.23456789, 9.87654321, 12.193263111263526],
  [-0.07, '100', -7],
  [1e-7, 0.1, 1e-8],
  ['x', 5, 0],
  [Number.POSITIVE_INFINITY, 0.5, Number.POSITIVE_INFINITY],
])('%s × %s is %s', (a, b, expected) => {
  expect(decimalMultiplication(a, b)).toBe(expected);
});

// "0.50" is read as a number first, so its trailing zero does not count. The noise of 0.1 + 0.2 is
// not hidden: its 17 decimals are beyond the table of powers and are counted from the text.
it.each([
  [0.05, 2],
  [0.1, 1],
  ['0.50', 1],
  [1e-7, 7],
  [0.1 + 0.2, 17],
  [5, 0],
  ['', undefined],
])('%s has %s decimals', (value, expected) => {
  expect(afterDecimalLength(value)).toBe(expected);
});

// Below 0.01 in size four decimals are kept, so -0.004 does not vanish; 0.00004 is too small even
// for those and becomes 0.
it.each([
  [12.345, 12.35],
  [-0.004, -0.004],
  [0.00004, 0],
  ['0.0099', 0.0099],
  ['', null],
  [Number.NaN, null],
])('shows a change of %s %% as %s', (change, expected) => {
  expect(roundByNumberValue(change)).toBe(expected);
});

// Only the number in front of the unit is rounded, so 99.00 stays 99 with "ceil".
it.each([
  ['123.46K', 'floor', '123K'],
  ['123.46K', 'ceil', '124K'],
  ['99.00M', 'ceil', '99M'],
  ['999.50', 'floor', '999'],
] as const)('removeDecimalDigits: %s, %s', (text, mode, expected) => {
  expect(removeDecimalDigits(text, mode)).toBe(expected);
});

// JavaScript itself switches to exponent notation below 1e-6 and from 1e21 on, which these values
// provoke.
it.each([
  [1e-7, '0.0000001'],
  ['-1.5e-9', '-0.0000000015'],
  [1e21, '1000000000000000000000'],
  [0, '0'],
])('writes %s as %s', (value, expected) => {
  expect(convertExponentialToDecimal(value)).toBe(expected);
});

// Unlike round, this also pads, so the count of decimals is exact.
it('fixes the number of decimals', () => {
  expect(toFixed('33.33333333333333', 3)).toBe('33.333');
  expect(toFixed('1', 2)).toBe('1.00');
});

// A lone point is no number to Number(), so it counts as 0 like the empty field, while "5." and
// ".5" can already be read.
it('reads a quantity while it is being typed', () => {
  expect(['', '.', '5.', '.5', '12.7'].map(decimalHandle)).toEqual([0, 0, 5, 0.5, 12.7]);
});
