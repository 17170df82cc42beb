/*
 * Pins down the edge cases of the value checks, above all where `isEmpty` and `isFalsy` disagree.
 */
import { isEmpty, isFalsy, isNaNum } from './valueTests';

// Blank text needs its own rule, since `Number('  ')` is 0; '0' also gives 0 but is not blank, so
// it counts as a number.
it.each([
  ['absent', undefined, true],
  ['null', null, true],
  ['empty text', '', true],
  ['blank text', '  ', true],
  ['words', 'abc', true],
  ['a number followed by letters', '12px', true],
  ['grouped digits', '12,345', true],
  ['NaN', Number.NaN, true],
  ['a record', {}, true],
  ['0', 0, false],
  ['"0"', '0', false],
  ['exponent text', '1e-7', false],
  ['Infinity', Number.POSITIVE_INFINITY, false],
])('isNaNum: %s', (_name, value, expected) => {
  expect(isNaNum(value)).toBe(expected);
});

/**
 * `Object.keys` on this proxy calls the trap and throws, which drives `isFalsy` into its catch
 * branch.
 */
const closedRecord = new Proxy(
  {},
  {
    ownKeys: () => {
      throw new Error('closed');
    },
  },
);

// Maps and dates have no own keys, so `isFalsy` accepts them, but they are not plain records for
// `isEmpty`. In the event target row, `__proto__` sets the prototype, so the method is inherited:
// there are no own keys, yet `in` still finds it.
it.each([
  ['0', 0, true, true],
  ['NaN', Number.NaN, true, true],
  ['empty text', '', true, true],
  ['empty record', {}, true, true],
  ['record without prototype', Object.create(null), true, true],
  ['empty list', [], true, true],
  ['text', 'x', false, false],
  ['number', 5, false, false],
  ['record', { a: undefined }, false, false],
  ['list', [0], false, false],
  ['function', () => undefined, false, false],
  ['empty map', new Map(), false, true],
  ['date', new Date(), false, true],
  ['event target', { __proto__: { addEventListener() {} } }, false, false],
])('isEmpty and isFalsy: %s', (_name, value, empty, falsy) => {
  expect([isEmpty(value), isFalsy(value)]).toEqual([empty, falsy]);
});

it('takes a value that cannot be looked into as falsy', () => {
  expect(isFalsy(closedRecord)).toBe(true);
});
