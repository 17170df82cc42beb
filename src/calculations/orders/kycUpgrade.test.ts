/*
 * Pins two time rules at their exact edges: the cutoff for old phone verifications and the two-day
 * countdown.
 */
import {
  isUserPhoneVerifiedBeforeLevelOneInvalidation,
  shouldShowKycUpgradeStrip,
} from './kycUpgrade';

// null and undefined differ: a verified phone with null counts as early, one with undefined does
// not.
it.each([
  ['verified', null, true],
  ['verified', '2023-01-06T12:29:59.999Z', true],
  ['verified', '2023-01-06T12:30:00.000Z', false],
  ['verified', undefined, false],
  ['pending', null, false],
])('phone %s on %s: verified under the earlier rules is %s', (status, date, expected) => {
  expect(isUserPhoneVerifiedBeforeLevelOneInvalidation(status, date)).toBe(expected);
});

// Exactly two days left is already due; 0 seconds left no longer is.
it.each([
  ['2023-03-28T23:59:59Z', false],
  ['2023-03-29T00:00:00Z', true],
  ['2023-03-30T23:59:59Z', true],
  ['2023-03-31T00:00:00Z', false],
])('at %s the upgrade strip is due: %s', (now, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(shouldShowKycUpgradeStrip(true, true)).toBe(expected);
  expect(shouldShowKycUpgradeStrip(false, true)).toBe(false);
  expect(shouldShowKycUpgradeStrip(true, false)).toBe(false);
  jest.useRealTimers();
});
