/*
 * Checks that `decompress` reverses `compress` and gives an empty text for entries in any of the
 * foreign shapes listed here.
 */
import { compress, decompress } from './textCompression';

it('gives back what a compressed write stored', () => {
  const text = JSON.stringify({ note: 'ünïcode "quoted" ₹ 🚀', list: [1, 2] });
  // The extra `JSON.stringify` adds the quotes that a stored text has around it, which the pattern
  // accepts.
  expect(decompress(JSON.stringify(compress(text)))).toBe(text);
});

// The entry that quotes a compressed text has a backslash and a second quote before its marker.
// The pattern allows one quote at most there, so it doesn't match.
it.each([
  ['an empty text', ''],
  ['an uncompressed entry', JSON.stringify(JSON.stringify('abc'))],
  ['an entry that quotes a compressed text', JSON.stringify(JSON.stringify(compress('abc')))],
  ['an entry of another component', '{"events":[]}'],
  ['a token', 'eyJhbGciOiJIUzI1NiJ9.e30.c2ln'],
])('gives nothing for %s', (_name, stored) => {
  expect(decompress(stored)).toBe('');
});
