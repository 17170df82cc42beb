/*
 * Checks how expiries and short names are read from symbols, and how the time to settlement is
 * counted.
 */
import {
  getSettlementTimeFromSymbol,
  settleTimeInSeconds,
  shortenOptionSymbol,
  splitSymbolAndExpiry,
} from './productSymbols';

it.each([
  ['an option', 'C-BTC-96000-050324', '2024-03-05T12:00:00Z'],
  ['a combo', 'CS-BTC-96000-100000-300126', '2026-01-30T12:00:00Z'],
  ['a day that the month lacks', 'P-BTC-96000-310426', '2026-05-01T12:00:00Z'],
  ['a symbol without expiry', 'BTCUSD', 'Invalid Date'],
])('reads the expiry of %s', (_name, symbol, expected) => {
  // 31 April rolls over to 1 May through `Date.UTC`. A symbol without a dash is read from its
  // start, where letters give no number.
  expect(getSettlementTimeFromSymbol(symbol)).toBe(expected);
});

it('splits option symbols at the strike and leaves shorter ones alone', () => {
  expect(splitSymbolAndExpiry('CS-BTC-96000-100000-300126')).toEqual([
    'CS-BTC',
    '96000-100000-300126',
  ]);
  // Three parts are too few, since a split needs at least four.
  expect(splitSymbolAndExpiry('BTC-USD-300126')).toBeUndefined();
  expect(shortenOptionSymbol('C-BTC-96000-300126')).toBe('C-BTC-96000');
  expect(shortenOptionSymbol('BTCUSD')).toBe('BTCUSD');
});

it('counts the seconds to settlement from now when no start is given', () => {
  jest.useFakeTimers({ now: new Date('2026-01-15T06:00:00Z') });
  expect(settleTimeInSeconds('2026-01-15T12:00:00Z')).toBe(6 * 3600);
  expect(settleTimeInSeconds('2026-01-15T12:00:00Z', '')).toBe(6 * 3600);
  // A start 30 seconds after settlement gives a negative count, not 0.
  expect(settleTimeInSeconds('2026-01-15T12:00:00Z', '2026-01-15T12:00:30Z')).toBe(-30);
  jest.useRealTimers();
});
