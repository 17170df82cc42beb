/*
 * Checks which rows are drawn on a screen of 15 rows, at both ends of a list and between.
 */
import { rowsNearScreen } from './rowsNearScreen';

// Step 10 starts at (10 - 2) * 4 = 32 and ends at (10 + 1 + 2) * 4 + 15 = 67.
it.each([
  ['at the top', 0, 200, { first: 0, end: 27 }],
  ['further down', 10, 200, { first: 32, end: 67 }],
  ['at the end', 46, 200, { first: 176, end: 200 }],
  ['a short list', 0, 5, { first: 0, end: 5 }],
  ['a list that was longer', 40, 30, { first: 20, end: 30 }],
])('%s', (_name, step, rowCount, expected) => {
  expect(rowsNearScreen(step, rowCount, 15)).toEqual(expected);
});
