/*
 * Checks the cell texts and the time to expiry with tables of cases. The functions run while the
 * tables are built, so one that throws stops the file before any case is reported.
 */
import { getPrimaryValue, getSecondaryValue, valueGetter } from './cellValues';
import { dd_mm_hh } from './useOptionTimeToExpiry';

/**
 * Mixes numeric texts with a real number, as the value functions accept both. The change is (150 -
 * 200) * 100 / 200 = -25, the bid size 2500 * 0.01 = 25.
 */
const CALL = {
  contract_value: '0.01',
  mark_price: '0',
  open: '200',
  close: '150',
  oi_change_usd_6h: '1250000',
  quotes: { bid_size: '2500', mark_iv: '55.34' },
  greeks: { gamma: 0.000123456 },
};

it.each([
  ['a price of "0"', valueGetter(CALL, 'mark_price'), '0.0'],
  ['a price of 0', valueGetter({ mark_price: 0 }, 'mark_price'), '-'],
  ['gamma', valueGetter(CALL, 'greeks.gamma'), '0.00012'],
  ['a record that is missing', valueGetter({}, 'greeks.gamma'), '-'],
  ['change of a day', getPrimaryValue(CALL, '24HChange', 'none'), '-25%'],
  ['change without a price before', getPrimaryValue({ close: 1 }, '24HChange', 'none'), '-'],
  ['size in ether', getPrimaryValue(CALL, 'bidQty', 'quotes.bid_size'), 25],
  ['size of an unknown contract', getPrimaryValue({ size: 2500 }, 'bidQty', 'size'), 2.5],
  ['no size', getPrimaryValue({}, 'bidQty', 'quotes.bid_size'), Number.NaN],
  ['change of open interest', getPrimaryValue(CALL, 'oi6HChange', 'oi_change_usd_6h'), '1.25M'],
  ['volatility', getSecondaryValue(CALL, 'markIV', 'quotes.mark_iv'), '55.3%'],
  ['no volatility', getSecondaryValue({}, 'markIV', 'quotes.mark_iv'), '-'],
  ['a column of one line', getSecondaryValue(CALL, 'delta', ''), undefined],
])('%s', (_name, value, expected) => {
  // toBe compares with Object.is, so the NaN of a missing size equals NaN.
  expect(value).toBe(expected);
});

// The first case leaves 1563.5 minutes, rounded up to 1564: 1440 + 2 * 60 + 4.
it.each([
  ['a minute that has begun', '2026-01-02T02:03:30Z', '1d:2h:4m'],
  ['nearly an hour', '2026-01-01T00:59:30Z', '0d:1h:0m'],
  ['passed', '2025-12-31T00:00:00Z', '0d:0h:0m'],
  ['none chosen', '', '-'],
])('time to expiry: %s', (_name, expiry, expected) => {
  expect(dd_mm_hh('2026-01-01T00:00:00Z', expiry)).toBe(expected);
});
