import {
  getFormattedTimeDuration,
  getSettlementTimesFromOptionsExpiry,
  getTimeFromEndOfDay,
} from './expiries';

it('lists each expiry of an asset once, the texts in the order of time', () => {
  const [january, february, april] = ['2026-01-30', '2026-02-27', '2026-04-03'].map(
    (day) => `${day}T12:00:00Z`,
  ) as [string, string, string];
  const info = {
    result: [
      {
        contract_type: 'call_options',
        data: [{ asset: 'BTC', settlement_time: [april, january] }],
      },
      {
        contract_type: 'put_options',
        data: [
          { asset: 'BTC', settlement_time: [january, february] },
          { asset: 'ETH', settlement_time: ['2026-05-01T12:00:00Z'] },
        ],
      },
      { contract_type: 'move_options', data: [{ asset: 'BTC', settlement_time: ['2027-01-01'] }] },
    ],
  };
  const types = ['call_options', 'put_options'];
  expect(getSettlementTimesFromOptionsExpiry(info, types, 'BTC')).toEqual({
    formatted: ['30th, Jan 2026', '27th, Feb 2026', '3rd, Apr 2026'],
    unformatted: [april, january, february],
  });
  expect(getSettlementTimesFromOptionsExpiry(info, 'put_options').unformatted).toHaveLength(3);
  expect(getSettlementTimesFromOptionsExpiry(undefined, types)).toEqual({
    formatted: [],
    unformatted: [],
  });
});

it.each([
  ['2026-01-17T11:03:59Z', '2d 5Hr 3min'],
  ['2026-01-15T07:00:00Z', '1Hr 0min'],
])('time until %s', (end, expected) => {
  expect(getFormattedTimeDuration('2026-01-15T06:00:00Z', end)).toBe(expected);
});

it.each([
  ['India', -330, '2026-01-16T11:59:59.999Z'],
  ['London', 0, '2026-01-15T11:59:59.999Z'],
  ['New York', 300, '2026-01-15T11:59:59.999Z'],
])('shifts the end of the day for %s', (_place, timezoneOffset, expected) => {
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(timezoneOffset);
  expect(getTimeFromEndOfDay('2026-01-15T06:00:00Z').toISOString()).toBe(expected);
  offset.mockRestore();
});
