/*
 * Checks the reason for schema refusals with a filled, an empty and a missing list, and for an
 * error without an answer. Of the two entries in the filled list, only the first is expected in
 * the text.
 */
import { ApiError } from '@/data/api/http/ApiError';
import { userProfileFailureReason } from './userProfileFailureReason';

const schemaErrors = [
  { message: 'is too long', param: 'nick_name' },
  { message: 'is unknown', param: 'x' },
];

it.each([
  ['names the field that does not fit', { schema_errors: schemaErrors }, 'is too long - nick_name'],
  ['says nothing about an empty list', { schema_errors: [] }, ''],
  ['says nothing without details', undefined, ''],
])('%s', (_name, context, expected) => {
  const refusal = new ApiError({ error: { code: 'bad_schema', context } }, 400);
  expect(userProfileFailureReason(refusal)).toBe(expected);
});

it('has words for a request without an answer', () => {
  expect(userProfileFailureReason(new ApiError())).toMatch('There is an issue');
});
