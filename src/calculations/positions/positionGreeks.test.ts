/*
 * Checks that futures take their delta from size and contract value, while option greeks are a
 * per-contract value times the notional, signed by the side.
 */
import { getDeltaValue, getGammaValue, getThetaValue, getVegaValue } from './positionGreeks';

// Only the inverse perpetual is divided by the index price: 100 × 1 ÷ 50 = 2.
it.each([
  ['inverse perpetual', 'perpetual_futures', 'inverse', 2],
  ['inverse dated future', 'futures', 'inverse', 100],
  ['vanilla perpetual', 'perpetual_futures', 'vanilla', 100],
])('delta of a future: %s', (_name, contract_type, notional_type, expected) => {
  const product = { contract_type, notional_type, contract_value: '1' };
  expect(getDeltaValue({ position: { size: 100, product }, indexPrice: '50' })).toBe(expected);
});

it('turns the greeks of an option round for a short position', () => {
  const position = { size: -2, product: { contract_type: 'call_options' } };
  const terms = { deltaContractValue: '0.5', notionalInVanillaAsset: 2, longOrShort: 'short' };
  expect(getDeltaValue({ position, ...terms })).toBe(-1);
  expect(getGammaValue({ greekContractValue: '0.5', notional: 2, longOrShort: 'short' })).toBe(-1);
  expect(getGammaValue({ greekContractValue: 'x', notional: 2, longOrShort: 'long' })).toBe(0);
});

// The cut comes before the multiplication: for BTC 0.123456 becomes 0.12, then × 3 gives 0.36.
// Without a tick size vega keeps five decimals and theta two.
it.each([
  ['BTC', 0.36, -0.36],
  ['SOL', 0.3702, -0.3702],
  ['a coin without tick size', 0.37035, -0.36],
])('cuts vega and theta to the decimals of %s', (symbol, vega, theta) => {
  const terms = { symbol, notional: 3, longOrShort: 'long' };
  expect(getVegaValue({ ...terms, vegaContractValue: '0.123456' })).toBe(vega);
  expect(getThetaValue({ ...terms, thetaContractValue: '-0.123456' })).toBe(theta);
});
