/*
 * Checks that equal parts keep their identity and that real changes come through. `toBe` tests for
 * the same object, `toEqual` for the same content.
 */
import { keepUnchanged } from './keepUnchanged';

const before = {
  rows: [
    { id: 1, tags: ['new'] },
    { id: 2, tags: [] },
  ],
  note: null,
};

it('gives the previous value back when nothing changed', () => {
  expect(keepUnchanged(before, structuredClone(before))).toBe(before);
});

it('keeps the parts beside a change', () => {
  // A clone, because `keepUnchanged` writes into its second argument.
  const next = structuredClone(before);
  next.rows[1] = { id: 3, tags: [] };
  const result = keepUnchanged(before, next);

  expect(result).toEqual({ rows: [before.rows[0], { id: 3, tags: [] }], note: null });
  expect(result.rows[0]).toBe(before.rows[0]);
  // The row is new, yet the empty list inside it is still the old one.
  expect(result.rows[1]?.tags).toBe(before.rows[1]?.tags);
});

it.each([
  ['a lost field', { a: 1, b: 2 }, { a: 1 }],
  ['a shorter list', [1, 2], [1]],
  ['a list in place of a record', {}, []],
  ['a record in place of a list', [], {}],
  ['nothing in place of a record', { a: {} }, { a: null }],
  ['a record in place of nothing', { a: null }, { a: {} }],
])('sees %s', (_name, previous, next) => {
  // Giving `previous` back in any of these cases would hide the change.
  expect(keepUnchanged(previous, structuredClone(next))).toEqual(next);
});
