/*
 * Pins how a half-typed amount is normalised and which search texts the pattern lets through.
 */
import { getFormattedInputValue, VALID_SEARCH_QUERY } from './inputRules';

// A lone comma or minus passes as unfinished input, but the "e" of "1e5" fails the check and gives
// the empty fallback.
it.each([
  ['0,25', '0.25'],
  ['12', '12'],
  [',', '.'],
  ['-', '-'],
  ['', ''],
  ['1e5', ''],
])('reads the typed amount "%s" as "%s"', (text, expected) => {
  expect(getFormattedInputValue(text)).toBe(expected);
});

it('searches for symbols and words only', () => {
  const queries = ['BTC-USD', 'btc call', '', '../x'];
  expect(queries.map((query) => VALID_SEARCH_QUERY.test(query))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
