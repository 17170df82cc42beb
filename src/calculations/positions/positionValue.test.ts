/*
 * Checks what contracts are worth at a price, and in which asset and with how many decimals that
 * worth is shown.
 */
import { calculateOpenPositionValue, getNotionalValue } from './positionValue';

// Size counts without its sign: 5 ÷ 2000 = 0.0025 for the inverse short. A missing or zero price
// gives 0, not Infinity.
it.each([
  ['vanilla', 0.01, -5, 2000, 100],
  ['inverse', 1, -5, 2000, 0.0025],
  ['inverse', 1, 5, 0, 0],
  ['inverse', 1, 5, undefined, 0],
])(
  'notional of %s contracts of %s: %s at %s',
  (notionalType, contractValue, size, price, value) => {
    expect(getNotionalValue({ notionalType, contractValue, size, price })).toBeCloseTo(value, 8);
  },
);

const SETTLING = { symbol: 'USD', precision: 4, minPrecision: 2 };
const UNDERLYING = { symbol: 'BTC', precision: 8, minPrecision: 3 };

// The title keeps the full precision and the value the minimum one, so 0.0045 shows as 0 at two
// decimals.
it.each([
  // 0.0015 × 3 × 60000.5
  ['perpetual_futures', ['270.0022', '270.00', 'USD', 4]],
  // |3| × 0.0015
  ['futures', ['0.0045', '0', 'USD', 4]],
  ['turbo_call_options', ['0.0045', '0.004', 'BTC', 8]],
  ['spreads', ['0.004', '0.004', 'UNIT', 0.001]],
])('%s shows its value in its own asset', (contractType, [title, value, symbol, precision]) => {
  const shown = calculateOpenPositionValue({
    contractType,
    notionalType: 'vanilla',
    contractValue: 0.0015,
    size: -3,
    entryPrice: 60000.5,
    settlingAsset: SETTLING,
    underlyingAsset: UNDERLYING,
    contractUnitCurrency: 'UNIT',
    tickSize: '0.001',
  });
  expect(shown).toMatchObject({ symbol, precision });
  // Comparing as numbers leaves trailing zeros out of it.
  expect([Number(shown.title), Number(shown.value)]).toEqual([Number(title), Number(value)]);
});
