/*
 * Exercises the margin and leverage functions mostly on variations of one vanilla perpetual worth
 * 0.1 × 10 × 1000 = 1000, with each table changing just the terms it is about. Expected values
 * also pin the type of the result, since some paths return fixed text and others a plain number.
 * The swap cases stand apart: their margin depends on the time left, so they run on a frozen
 * clock.
 */
import {
  calculateInitialMargin,
  calculateIRSMargin,
  calculateMaxLeverage,
  getEffectiveLeverage,
  minimumRequiredMargin,
  positionMaxRemovableMargin,
} from './initialMargin';

/** 10 contracts of 0.1 at 1000: worth 1000. */
const FUTURE = {
  contractType: 'perpetual_futures',
  notionalType: 'vanilla',
  contractValue: '0.1',
  size: 10,
  entryPrice: '1000',
  positionMargin: '100',
  settlingAssetMinPrecision: 2,
};

// Below the threshold the given margin comes back untouched, still the text '2'. From the
// threshold on it passes through the sum, so an excess of 0 already gives the number 2.
it.each([
  ['below the threshold', 2000, '2'],
  ['on the threshold', 1000, 2],
  // 2 + 0.01 × 500
  ['above it', 500, 7],
])('initial margin %s', (_name, maxLeverageNotional, expected) => {
  const terms = { initialMargin: '2', initialMarginScalingFactor: '0.01', maxLeverageNotional };
  expect(calculateInitialMargin({ ...FUTURE, ...terms })).toBe(expected);
});

it('turns percentages into leverage and margin', () => {
  expect(calculateMaxLeverage(0.5)).toBe(200);
  expect(calculateMaxLeverage(undefined)).toBe(0);
  expect(minimumRequiredMargin({ ...FUTURE, initialMargin: 5 })).toBe(50);
});

// A loss lowers what can be taken out, a profit never raises it: at 970 the long loses 30, so 100
// − 30 − 20 leaves 50. At 1200 the short has lost 200, and the result stops at 0 instead of going
// negative.
it.each([
  // 100 − 2 % of 1000
  ['a long in profit', 10, 1050, '80.00'],
  ['a long in loss', 10, 970, '50.00'],
  ['a short in profit', -10, 970, '80.00'],
  ['a short in loss', -10, 1030, '50.00'],
  ['a short deep in loss', -10, 1200, '0.00'],
])('%s can give back margin', (_name, size, markPrice, expected) => {
  // The threshold of 5000 lies above the position's 1000, which keeps the margin at 2 % without
  // scaling.
  const margins = { initialMargin: 2, maxLeverageNotional: 5000 };
  expect(positionMaxRemovableMargin({ ...FUTURE, ...margins, size, markPrice })).toBe(expected);
});

// Besides the margin, the larger of entry premium and closing value is held back, here 2 × 15 over
// 2 × 10. When nothing is left, options give the number 0, not text.
it.each([
  // margin 2 × 1000 ÷ 20 = 100, closing value 2 × 15 = 30
  ['a sold call', 'call_options', -2, '70.00'],
  // premium 2 × 15, closing value 2 × 15
  ['a bought call', 'call_options', 2, '140.00'],
  // capped at 2 × |100 − 110| = 20
  ['a sold combo', 'options_combos', -2, '150.00'],
  ['too large a sale', 'put_options', -10, 0],
  ['a swap', 'interest_rate_swaps', 2, 0],
])('margin beyond what %s needs', (_name, contractType, size, expected) => {
  const option = {
    contractType,
    size,
    notionalType: 'vanilla',
    contractValue: 1,
    entryPrice: 10,
    markPrice: 15,
    spotPrice: 1000,
    maxLeverage: 20,
    positionMargin: 200,
    settlingAssetMinPrecision: 2,
    productSpecLegs: [
      { side: 'sell', strike_price: 100 },
      { side: 'buy', strike_price: 110 },
    ],
  };
  expect(positionMaxRemovableMargin(option)).toBe(expected);
});

// The position's value stays at its entry price and only the equity moves with the mark price. At
// 900 the long has lost its whole 100, and 1000 ÷ 0 ends up as the text "Infinity".
it.each([
  ['unmoved', 10, 1000, '10.00'],
  ['a long in loss', 10, 950, '20.00'],
  // 1000 ÷ (100 − 50)
  ['a short in loss', -10, 1050, '20.00'],
  ['a short in profit', -10, 900, '5.00'],
  ['all margin lost', 10, 900, 'Infinity'],
  ['no position', 0, 1000, '0.00'],
])('effective leverage: %s', (_name, size, markPrice, expected) => {
  expect(getEffectiveLeverage({ ...FUTURE, size, markPrice })).toBe(expected);
});

// An option's position value is only its 2 units, so the spot price has to turn it into 2000. The
// 50 is the profit, 2 × (35 − 10).
it('leverages options at the spot price', () => {
  const option = { ...FUTURE, contractType: 'call_options', contractValue: 1, size: 2 };
  // 2 × 1000 ÷ (150 + 50)
  const leverage = getEffectiveLeverage({
    ...option,
    entryPrice: 10,
    markPrice: 35,
    spotPrice: 1000,
    positionMargin: 150,
  });
  expect(leverage).toBe('10.00');
});

describe('swap margin', () => {
  // Settlement is then exactly 365 days away, so the yearly rates count in full. On the real clock
  // the expected margins would change from day to day.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-01-01T00:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  const SWAP = {
    contractValue: 100,
    size: 10,
    leverage: 2,
    limitPrice: 6,
    markPrice: 8,
    floatingRateMin: -2,
    floatingRateMax: 26,
    settlementTime: '2027-01-01T00:00:00Z',
    notionalType: 'vanilla',
  };

  // The inverse swap needs the buyer's 50 divided by the spot price of 5. With no time left, or
  // none known, the margin is 0.
  it.each([
    // 1000 × (8 + 2) % ÷ 2
    ['buy', SWAP, 50],
    // 1000 × (26 − 6) % ÷ 2
    ['sell', { ...SWAP, size: -10 }, 100],
    ['inverse', { ...SWAP, notionalType: 'inverse', spotPrice: 5 }, 10],
    ['settled', { ...SWAP, settlementTime: '2025-01-01T00:00:00Z' }, 0],
    ['without a settlement time', { ...SWAP, settlementTime: undefined }, 0],
  ])('%s', (_name, swap, expected) => {
    expect(calculateIRSMargin(swap)).toBeCloseTo(expected);
  });
});
