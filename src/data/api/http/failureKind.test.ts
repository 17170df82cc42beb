/*
 * Pins down how status, error code and time limit together decide what a failure means, and
 * whether the request probably reached the exchange. Each row is judged by both functions.
 */
import { ApiError } from './ApiError';
import { failureKindOf, hasProbablyArrived, NotDoneError } from './failureKind';

/**
 * The code sits under `error` in the body, the one place where it is looked for.
 */
const coded = (status: number) =>
  new ApiError({ success: false, error: { code: 'insufficient_margin' } }, status);
const page = (status: number) => new ApiError('<html>', status);
const late = new ApiError(undefined, undefined, { isLate: true });

// Status outranks code at both ends: 429 is turned away and 500 unknown even with a code. The last
// row wraps a late failure, but `NotDoneError` is tested first and so is never unknown.
it.each([
  ['a reason', coded(400), 'refused', false],
  ['a reason under a good status', coded(200), 'refused', false],
  ['an ended login', new ApiError({}, 401), 'refused', false],
  ['a reason for 403', coded(403), 'refused', false],
  ['403 without a reason', new ApiError({}, 403), 'turned away', false],
  ['too many requests, in the words of the exchange', coded(429), 'turned away', false],
  ['a slow request', page(408), 'turned away', false],
  ['a page in place of an answer', page(404), 'unknown', false],
  ['a fault with a code', coded(500), 'unknown', true],
  ['a gateway that waited in vain', page(504), 'unknown', true],
  ['a time limit', late, 'unknown', true],
  ['a broken line', new ApiError(), 'unknown', false],
  ['an answer that nobody can read', new Error('The reply holds no record'), 'unknown', false],
  ['a write that was looked for', new NotDoneError(late), 'turned away', false],
])('%s', (_name, failure, kind, isThere) => {
  expect(failureKindOf(failure)).toBe(kind);
  expect(hasProbablyArrived(failure)).toBe(isThere);
});
