/*
 * Checks the contract arithmetic: sizes as text, notional limits, premiums and ticker changes.
 * Several rows hold values where plain floating point would give a visibly different result.
 */
import {
  getIrsPremium,
  getPositionSizeLimit,
  getPremium,
  getSizeInUnderlyingTerms,
  getTickerPriceChangeMoment,
  maxNotionalAtSelectedLeverage,
} from './payoff';

it.each([
  ['pads to the decimals of one contract', { contractValue: '0.001', size: 250 }, '0.250'],
  ['groups thousands', { contractValue: '0.001', size: 1_234_567 }, '1,234.567'],
  [
    'leaves them alone on request',
    { contractValue: '0.001', size: 1_234_567, commaSeparated: false },
    '1234.567',
  ],
  [
    '0.001 × 1001 is 1.0009999999999999 in floating point',
    { contractValue: '0.001', size: 1001 },
    '1.001',
  ],
  [
    'cuts spot sizes to the precision of the asset',
    { contractValue: '1', size: '0.12349', contractType: 'spot', minimumPrecision: '4' },
    '0.1234',
  ],
])('size in the underlying: %s', (_name, terms, expected) => {
  // Spot sizes are cut, not rounded, so 0.12349 must not become 0.1235.
  expect(getSizeInUnderlyingTerms(terms)).toBe(expected);
});

describe('largest notional at a leverage', () => {
  // Base case of the table: leverage 20 allows a margin of 100 / 20 = 5 percent, 3 above the
  // initial 2. Divided by the factor 0.01 that is 300 of extra notional, on top of 100.
  const product = {
    leverage: 20,
    initialMargin: '2',
    initialMarginScalingFactor: '0.01',
    maxLeverageNotional: '100',
    notionalType: 'vanilla',
    contractValue: '1',
    positionSizeLimit: 1_000_000,
    spotPrice: 10,
    tickSize: '0.5',
  };

  it.each([
    ['grows as the leverage falls', {}, 400],
    ['is the notional of the maximum leverage there', { leverage: 50 }, 100],
    ['stops at the position limit', { positionSizeLimit: 25 }, 250],
    ['does not grow without a scaling factor', { initialMarginScalingFactor: '0' }, 100],
    ['counts an unknown margin as no room', { initialMargin: undefined }, 100],
    [
      'keeps the tick that floating point takes: 4 / 0.00001 is 399999.99999999994',
      { leverage: 20, initialMargin: '1', initialMarginScalingFactor: '0.00001' },
      400_100,
    ],
  ])('%s', (_name, change, expected) => {
    // Each row overrides only what it tests. Leverage 50 leaves no margin above 2 percent, so 100
    // remains; a limit of 25 contracts at 10 caps the result at 250. In the last row a plain floor
    // to the tick of 0.5 would give 400099.5.
    expect(maxNotionalAtSelectedLeverage({ ...product, ...change })).toBe(expected);
  });
});

it('gives no limit or value while the spot price is unknown', () => {
  const inverse = { notionalType: 'inverse', contractValue: 1, positionSizeLimit: 1000 };
  // One contract is worth 1 / 50 of the underlying, so 1000 contracts make 20.
  expect(getPositionSizeLimit({ ...inverse, spotPrice: 50 })).toBe(20);
  expect(getPositionSizeLimit(inverse)).toBe(0);
  // `toBe` tells 0 from -0, so this also pins the sign of the zero.
  expect(getIrsPremium({ entryPrice: 5, size: 1, contractValue: 1 })).toBe(0);
});

it('pays a premium for a long position and receives one for a short', () => {
  expect(getPremium({ contractValue: '0.001', size: 3, entryPrice: '0.1' })).toBe(-0.0003);
  expect(getPremium({ contractValue: '0.001', size: -3, entryPrice: '0.1' })).toBe(0.0003);
});

it.each([
  [100, 99, 'perpetual_futures', '-1.00%', 'down'],
  ['100', '101.5', 'perpetual_futures', '1.50%', 'up'],
  [4, 5, 'interest_rate_swaps', '1.00%', 'up'],
  [100, 100.001, 'futures', '0.00%', 'none'],
  [undefined, 100, 'futures', '-', 'none'],
])('price change from %s to %s of %s', (previous, current, contractType, change, movement) => {
  // The 0.001 percent rise rounds to 0.00 and must therefore count as no movement.
  expect(getTickerPriceChangeMoment(previous, current, contractType)).toMatchObject({
    price_percentage_change: change,
    price_movement: movement,
  });
});
