/*
 * Pins the largest order size for futures, options, combos, spreads and spot. Each case takes a
 * product and the shared `means`, and overrides only what it is about.
 */
import type { Product } from '@/calculations/records';
import { ContractType, NotionalType } from '@/config/constants/trading';
import { getMaxOrderSize } from './maxOrderSize';

/**
 * At a price of 60000 one contract is worth 60000 × 0.001 = 60, so leverage 10 asks for 6 of
 * margin, before fees.
 */
const FUTURE: Product = {
  contract_type: ContractType.PERPETUAL_FUTURES,
  contract_value: '0.001',
  id: 27,
  notional_type: NotionalType.VANILLA,
  position_size_limit: 1000,
  symbol: 'BTCUSD',
  taker_commission_rate: '0.0005',
};
const CALL = {
  ...FUTURE,
  contract_type: ContractType.CALL_OPTIONS,
  taker_commission_rate: '0.0003',
};
/**
 * The strikes lie 400 apart, less than the margin of 60000 / 50 = 1200, so the legs decide the
 * cost of a sold combo.
 */
const COMBO = {
  ...CALL,
  contract_type: ContractType.OPTIONS_COMBOS,
  product_specs: {
    legs: [
      { side: 'buy', strike_price: '60000' },
      { side: 'sell', strike_price: '59600' },
    ],
  },
};
const SPREAD = { ...FUTURE, contract_type: ContractType.SPREADS };
const SPOT = { ...FUTURE, contract_type: ContractType.SPOT };

/**
 * Taken from the function's signature, as the interface itself is not exported.
 */
type Means = Parameters<typeof getMaxOrderSize>[1];
const means: Means = {
  balance: '1000',
  leverage: '10',
  limitPrice: '60000',
  position: 0,
  side: 'buy',
  spotPrice: '60000',
};
const sell: Partial<Means> = { side: 'sell' };
/**
 * The fee is 10, a tenth of the premium, as 60000 × 0.0003 = 18 is more. Buying costs (100 + 3 ×
 * 10) × 0.001 = 0.13 a contract, and 50 / 0.13 rounds down to 384.
 */
const premium: Partial<Means> = { balance: '50', limitPrice: '100', leverage: '50' };

// A position on the same side uses up the limit, while an opposite one adds to the size: 1000 -
// 950 leaves 50 to buy, but selling gives 165 + 950, cut to 1000.
it.each<[string, Product | undefined, Partial<Means>, number]>([
  ['what the balance pays for, fees included', FUTURE, {}, 165],
  ['closes a short position on top', FUTURE, { position: -20 }, 185],
  ['adds to a short position', FUTURE, { ...sell, position: -20 }, 165],
  ['stays within the limit', FUTURE, { position: 950 }, 50],
  ['closes a long position on top', FUTURE, { ...sell, position: 950 }, 1000],
  ['a position beyond the limit', FUTURE, { position: 1200 }, -200],
  ['without a limit price the limit decides', FUTURE, { limitPrice: undefined }, 1000],
  ['an emptied limit price is none', FUTURE, { limitPrice: '' }, 1000],
  ['no leverage known yet', FUTURE, { leverage: undefined }, 16],
  ['no funds, but a position to close', FUTURE, { ...sell, balance: '0', position: 7 }, 7],
  ['a spread without a price', SPREAD, { spotPrice: '' }, 1000],
  ['a bought option costs premium and fees', CALL, premium, 384],
  ['a sold option takes margin', CALL, { ...premium, ...sell }, 40],
  ['a sold combo risks no more than its legs', COMBO, { ...premium, ...sell }, 116],
  ['an option without a limit price', CALL, { limitPrice: undefined }, 1000],
  ['no funds for an option of unknown price', CALL, { balance: '0', limitPrice: undefined }, 0],
  ['a negative balance buys no option', CALL, { ...premium, balance: '-50', position: -3 }, 3],
  ['spot has no size of its own', SPOT, {}, 0],
  ['no balance known yet', FUTURE, { balance: undefined }, 0],
  ['no product known yet', undefined, {}, 0],
])('%s', (_name, product, changes, expected) => {
  // An explicit undefined in `changes` overwrites the shared value, which is how a missing balance
  // or price is tested.
  expect(getMaxOrderSize(product, { ...means, ...changes })).toBe(expected);
});
