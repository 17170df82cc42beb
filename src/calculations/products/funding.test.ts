/*
 * Checks the funding texts against a fixed clock, from raw message to displayed string.
 */
import { createFundingRatesObject, createFundingRatesObjectFormatted } from './funding';

const NOW = Date.UTC(2026, 0, 15, 6);
const HOUR = 3_600_000;

// The countdown depends on the current time, so the clock must stand still for exact texts.
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

it.each([
  ['hours ahead', NOW + 3 * HOUR + 245_000, '03h:04m:05s'],
  ['days ahead', NOW + 75 * HOUR + 60_000, '3d:3h:1m'],
  ['just passed', NOW - 1000, '00h:00m:00s'],
])('counts down to a funding that is %s', (_name, realization, expected) => {
  // The table holds milliseconds while the function takes microseconds, hence the factor 1000.
  expect(createFundingRatesObjectFormatted('0.0100', '0.0085', realization * 1000)).toEqual({
    estimatedFunding: '0.0100% /8h',
    funding: '0.0085% /8h',
    nextFunding: expected,
  });
});

it('shows what a message lacks as "-"', () => {
  // A null rate and an absent time must both survive the first step and end as "-".
  const rates = createFundingRatesObject({
    funding_rate_8h: '0.01',
    predicted_funding_rate_8h: null,
  });
  expect(
    createFundingRatesObjectFormatted(
      rates.estimatedFundingRate,
      rates.fundingRate,
      rates.nextFundingRealization,
    ),
  ).toEqual({ estimatedFunding: '-', funding: '0.0100% /8h', nextFunding: '-' });
});
