/*
 * Pins the masked, shortened and slug forms of texts, missing and very short input included.
 */
import { maskEmail, maskPhone, textTruncate, toSlug } from './masks';

// Stars stop at 10, so the 20 hidden characters of the long local part do not show their count. Of
// the domain, only the first two labels are read, so ".co.uk" ends as ".co".
it.each([
  ['somebody@example.com', 'so******@e******.com'],
  ['a-very-long-local-part@example-exchange.co.uk', 'a-**********@e**********.co'],
  ['a@b.c', 'a@b.c'],
  ['nobody', 'no****'],
  ['nobody@localhost', 'no****@l********'],
  ['@', ''],
  [undefined, ''],
])('masks the address %s as %s', (email, expected) => {
  expect(maskEmail(email)).toBe(expected);
});

it.each([
  [9876543210, '98******10'],
  ['1234', '1234'],
  ['123', '***'],
  [undefined, ''],
])('masks the number %s as %s', (phone, expected) => {
  expect(maskPhone(phone)).toBe(expected);
});

// The suffix counts toward the maximum: 97 characters plus 3 dots make 100.
it('shortens a text to exactly its maximum', () => {
  expect(textTruncate('x'.repeat(101))).toBe(`${'x'.repeat(97)}...`);
  expect(textTruncate('x'.repeat(100))).toBe('x'.repeat(100));
  expect(textTruncate(undefined)).toBeUndefined();
});

it('makes a slug', () => {
  expect(toSlug(' Futures &  Options_é ')).toBe('futures-and-options');
});
