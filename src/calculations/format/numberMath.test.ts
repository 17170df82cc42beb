/*
 * Pins the arithmetic helpers at their edges: zero or unreadable operands, empty lists, ties and
 * negative zero. Products, quotients and changes give null there, while the other helpers have
 * fallbacks of their own.
 */
import {
  divide,
  ensureValidNumber,
  getChange,
  getPercentageUpdated,
  getPercentChange,
  isPositive,
  maxValueInArray,
  multiply,
  nearestValue,
  tryParseNumber,
} from './numberMath';

// A real 0 as operand gives null just like a missing one, so a fall from 100 to 0 is not reported
// as -100. The share of 2 in 3 is cut to 66.6, where rounding would give 66.7; 0 of 0 is NaN and
// falls back to 0.
it.each([
  ['multiply by 0', multiply(0, 5), null],
  ['multiply by the text "0"', multiply('0', 5), null],
  ['multiply texts', multiply('2', '2.5'), 5],
  ['divide by 0', divide(5, 0), null],
  ['divide by nothing', divide(5, undefined), null],
  ['divide by words', divide(5, 'x'), null],
  ['a rise', getPercentChange('105', 100), 5],
  ['a fall, to two decimals', getPercentChange(2, 3), -33.33],
  ['a change from 0', getPercentChange(105, 0), null],
  ['a change to 0', getPercentChange(0, 100), null],
  ['the difference of two rates', getChange('0.5', 0.25), 0.25],
  ['a share, cut', getPercentageUpdated(2, 3, 1), 66.6],
  ['a share of nothing', getPercentageUpdated(0, 0, 1), 0],
  ['a negative share', getPercentageUpdated(-1, 3, 1), 0],
  ['a missing number', ensureValidNumber(null), 0],
  ['an unreadable number', tryParseNumber('12,345'), undefined],
])('%s', (_name, result, expected) => {
  expect(result).toBe(expected);
});

// As texts "9" would beat "10". The winning element is returned as it was passed in, still a text.
it('compares texts as numbers', () => {
  expect(maxValueInArray(['9', '10', undefined, 'x'])).toBe('10');
  expect(maxValueInArray([])).toBe('');
  expect(maxValueInArray(undefined)).toBe('');
});

it('takes the first of two values that are equally near', () => {
  // Both 4 and 2 are 1 away from 3; only a strictly smaller distance replaces the element found so
  // far.
  expect(nearestValue([10, 4, 2], 3)).toBe(4);
  expect(nearestValue([], 3)).toBe(3);
});

it('tells the two zeros apart', () => {
  expect([0, -0, -1, Number.NaN].map(isPositive)).toEqual([true, false, false, false]);
});
