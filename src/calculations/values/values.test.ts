/*
 * Pins the helpers for sorting, flags, missing numbers, list edits and log output, along with the
 * rounding of lock times, by comparing real return values; nothing is mocked. The cases share only
 * the `rows` list, which must stay unchanged between them.
 */
import { getBlockedTime } from '../dates/durations';
import { defaultTo } from '../numeric';
import { addArrayItemByIndex, replaceArrayOfObjects, sortBy } from './lists';
import { stringifyPretty } from './records';
import { getBoolean } from './serverFlags';

const rows = [
  { id: 'a', volume: 5 },
  { id: 'b', volume: null },
  { id: 'c', volume: 9 },
  { id: 'd', volume: Number.NaN },
  { id: 'e', volume: 5 },
  { id: 'f', volume: undefined },
  { id: 'g', volume: 1 },
];

// An undefined `nullsLast` takes the default, true. Ascending, the keys 1, 5, 5, 9 give g, a, e,
// c, and b, d, f follow in list order.
it.each([
  ['ascending', undefined, 'gaecbdf'],
  ['descending', undefined, 'caegbdf'],
  ['ascending', false, 'bdfgaec'],
])('sorts %s, missing keys last: %s', (order, nullsLast, expected) => {
  const sorted = sortBy(rows, (row) => row.volume, order, nullsLast);
  expect(sorted.map((row) => row.id).join('')).toBe(expected);
  expect(rows[0]?.id).toBe('a');
});

// Part units round up: 3601 seconds make 2 hours and 61 make 2 minutes, but 0 stays 0.
it.each([
  [3600, 'hour', 1],
  [3601, 'hour', 2],
  [59, 'minute', 1],
  [61, 'minute', 2],
  [0, 'minute', 0],
])('a lock of %s seconds is told in units of one %s: %s', (seconds, unit, value) => {
  expect(getBlockedTime(seconds)).toEqual({ unit, value });
});

it('reads the flags of the server', () => {
  expect([true, 1, 'true', '1', 'yes', undefined].map(getBoolean)).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
  ]);
});

it('falls back for missing numbers, not for zero', () => {
  expect([0, '5', null, Number.NaN, ''].map((value) => defaultTo(value, 7))).toEqual([
    0,
    '5',
    7,
    7,
    7,
  ]);
});

it('merges updates into a list', () => {
  const list = [
    { id: 1, name: 'a' },
    { id: 2, name: 'b' },
  ];
  // Both updates carry id 2; the first match wins, so the name becomes c, not d.
  expect(
    replaceArrayOfObjects(list, [
      { id: 2, name: 'c' },
      { id: 2, name: 'd' },
    ]),
  ).toEqual([
    { id: 1, name: 'a' },
    { id: 2, name: 'c' },
  ]);
  expect(addArrayItemByIndex(['a', 'c'], 1, 'b')).toEqual(['a', 'b', 'c']);
});

it('never fails the log that shows a value', () => {
  // JSON.stringify throws on a cycle, which forces the String fallback.
  const circle: { self?: unknown } = {};
  circle.self = circle;
  expect(stringifyPretty(circle)).toBe('[object Object]');
  expect(stringifyPretty({ a: 1 })).toBe('{\n    "a": 1\n}');
});
