/*
 * Checks how an amount becomes whole contracts, which currencies and default unit a product gets,
 * and the texts for a size. The tables vary a few base products by spreading them with one or two
 * fields changed, so a row shows just what sets its case apart.
 */
import {
  calculateDefaultContractValue,
  calculateQuantityHint,
  getDefaultQtyCurrency,
  getPrimaryQtyCurrency,
  getQuantityOfContracts,
  getSecondaryQtyCurrency,
} from './quantityCurrency';

/**
 * One contract is 0.001 BTC, worth 60 USD at this price; that is the 60 in the row names below.
 */
const BTC_FUTURE = {
  contractType: 'perpetual_futures',
  notionalType: 'vanilla',
  contractValue: '0.001',
  primaryCurrency: 'BTC',
  secondaryCurrency: 'USD',
  selectedCurrency: 'BTC',
  price: 60000,
};
const IN_USD = { ...BTC_FUTURE, selectedCurrency: 'USD' };
/**
 * The symbols are only compared with each other: "USD" here selects the secondary side, where an
 * inverse future multiplies by the price instead of dividing.
 */
const INVERSE = { ...IN_USD, notionalType: 'inverse', contractValue: 1, secondaryCurrency: 'USD' };

it.each([
  ['an amount of the underlying', BTC_FUTURE, '0.0105', 10],
  ['1000 ÷ 60 dollars', IN_USD, '1000', 16],
  ['180 ÷ 60 dollars exactly', { ...IN_USD, price: '60000.0' }, '180', 3],
  // 0.5 × 60000 ÷ 1
  ['the underlying of an inverse future', INVERSE, '0.5', 30000],
  // 1000 ÷ (0.001 × 60000)
  [
    'an inverse option',
    { ...INVERSE, contractType: 'put_options', contractValue: 0.001 },
    1000,
    16,
  ],
  ['no input', BTC_FUTURE, '', 0],
  ['a price that is not loaded yet', { ...IN_USD, price: 0 }, '1000', 0],
  ['a missing contract value', { ...BTC_FUTURE, contractValue: undefined }, '1', 0],
  ['an unknown currency', { ...BTC_FUTURE, selectedCurrency: 'ETH' }, '1', 0],
])('contracts for %s', (_name, product, inputQty, expected) => {
  // Fractions are cut, not rounded: 0.0105 ÷ 0.001 is 10.5 and gives 10, 1000 ÷ 60 is 16.67 and
  // gives 16.
  expect(getQuantityOfContracts({ ...product, inputQty })).toBe(expected);
});

it('never loses a contract to floating point', () => {
  for (const [digits, contractValue] of [
    [1, 0.1],
    [2, 0.01],
    [3, 0.001],
  ] as const) {
    for (let contracts = 1; contracts <= 1000; contracts++) {
      // toFixed gives the text a user would type; the bare product 3 × 0.1 is 0.30000000000000004.
      const inputQty = (contracts * contractValue).toFixed(digits);
      expect(getQuantityOfContracts({ ...BTC_FUTURE, contractValue, inputQty })).toBe(contracts);
      // A price of 1 leaves the divisor equal to the contract value, so the secondary currency's
      // branch must return the same count.
      expect(getQuantityOfContracts({ ...IN_USD, contractValue, price: 1, inputQty })).toBe(
        contracts,
      );
    }
  }
});

it.each([
  ['perpetual_futures', 'vanilla', ['BTC', 'USD']],
  ['futures', 'inverse', ['USD', 'BTC']],
  ['call_options', 'vanilla', ['BTC', 'USDT']],
  ['interest_rate_swaps', 'vanilla', ['UNIT', 'USDT']],
])('currencies of %s, %s', (contractType, notionalType, expected) => {
  // Each symbol differs, so the expected pair reveals which field was read.
  const product = {
    contractType,
    notionalType,
    contractUnitCurrency: 'UNIT',
    quotingAssetSymbol: 'USD',
    underlyingAssetSymbol: 'BTC',
    settlingAssetSymbol: 'USDT',
  };
  expect([getPrimaryQtyCurrency(product), getSecondaryQtyCurrency(product)]).toEqual(expected);
});

const PREFERENCE = {
  inverse: 'underlying_asset',
  vanilla: { usdt_settled: 'settling_asset', non_usdt_settled: 'cont' },
};

// The app's currency picks the vanilla entry: equal to the secondary currency it reads
// usdt_settled, otherwise non_usdt_settled. A missing preference or notional type falls back to
// the primary currency.
it.each([
  ['inverse', 'USD', PREFERENCE, 'secondary'],
  ['vanilla', 'secondary', PREFERENCE, 'secondary'],
  ['vanilla', 'USD', PREFERENCE, 'Cont'],
  ['vanilla', 'USD', { vanilla: { non_usdt_settled: 'underlying_asset' } }, 'primary'],
  ['inverse', 'USD', { inverse: 'quoting_asset' }, 'primary'],
  ['inverse', 'USD', {}, 'primary'],
  ['vanilla', 'USD', null, 'primary'],
  [undefined, 'USD', PREFERENCE, 'primary'],
])('unit of %s contracts, app settles in %s', (notionalType, settling, preference, expected) => {
  const unit = getDefaultQtyCurrency({
    primaryCurrency: 'primary',
    secondaryCurrency: 'secondary',
    vanillaSettlingAsset: settling,
    quantityDropdownPreference: preference,
    notionalType,
  });
  expect(unit).toBe(expected);
});

// The number 0 is falsy and gives no hint, while the text "0" passes the guard and shows the value
// of one contract.
it.each([
  ['Cont', 3, '~0.003 BTC'],
  ['USD', 3, '~3 Cont'],
  ['Cont', 0, ''],
  ['Cont', '0', '1 cont = ~0.001 BTC'],
  ['', 3, ''],
])('hint for a quantity in "%s" of size %s', (quantityCurrency, size, expected) => {
  const product = { contractValue: 0.001, contractCurrency: 'BTC' };
  expect(calculateQuantityHint({ ...product, quantityCurrency, size })).toBe(expected);
});

// A precision of 0 falls back to 2 decimals, so 3 × 0.001 shows as "0.00".
it.each([
  [3, 0, '0.00'],
  [3, 4, '0.0030'],
  ['', 4, ''],
  [undefined, 4, ''],
])('size %s at precision %s is "%s"', (orderSize, underlyingAssetMinPrecision, expected) => {
  expect(
    calculateDefaultContractValue({
      orderSize,
      contractValue: 0.001,
      notionalType: 'vanilla',
      underlyingAssetMinPrecision,
    }),
  ).toBe(expected);
});
