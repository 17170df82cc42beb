import { CONTRACTS } from '@/calculations/orders/quantityCurrency';
import { ContractType, NotionalType } from '@/config/constants/trading';
import type { ProductCurrencies } from './quantityUnits';
import { convertQuantityToSize, convertSizeToQuantity, type SizeTerms } from './sizeConversion';

const PERPETUAL: ProductCurrencies = {
  contractType: ContractType.PERPETUAL_FUTURES,
  contractUnitCurrency: 'BTC',
  notionalType: NotionalType.VANILLA,
  tickSize: '0.5',
  underlyingAssetSymbol: 'BTC',
  quotingAssetSymbol: 'USD',
  settlingAssetSymbol: 'USD',
  underlyingAssetPrecision: 8,
  quotingAssetPrecision: 2,
  settlingAssetPrecision: 2,
  underlyingAssetMinPrecision: 4,
  quotingAssetMinPrecision: 2,
  settlingAssetMinPrecision: 2,
};

const vanilla: SizeTerms = { contractValue: '0.001', price: 60_000, product: PERPETUAL };
const inverse: SizeTerms = {
  contractValue: 1,
  price: 60_000,
  product: { ...PERPETUAL, notionalType: NotionalType.INVERSE, settlingAssetSymbol: 'BTC' },
};
const call: SizeTerms = {
  ...vanilla,
  product: { ...PERPETUAL, contractType: ContractType.CALL_OPTIONS },
};
const spot: SizeTerms = {
  contractValue: 1,
  price: 8_000_000,
  product: {
    ...PERPETUAL,
    contractType: ContractType.SPOT,
    quotingAssetSymbol: 'INR',
    settlingAssetSymbol: 'INR',
  },
};
const without = (price: number, terms: SizeTerms): SizeTerms => ({ ...terms, price });

describe('a quantity as the size to send', () => {
  it.each([
    ['contracts', vanilla, CONTRACTS, '12', '12'],
    ['a part of a contract is left out', vanilla, CONTRACTS, '12.7', '12'],
    ['contracts after zeros', vanilla, CONTRACTS, '007', '7'],
    ['money buys whole contracts', vanilla, 'USD', '600', '10'],
    ['money for less than the next contract', vanilla, 'USD', '659.99', '10'],
    ['the underlying is cut to contracts', vanilla, 'BTC', '0.0105', '10'],
    ['0.57 ÷ 0.001 falls short in plain numbers', vanilla, 'BTC', '0.57', '570'],
    ['less than one contract', vanilla, 'BTC', '0.0009', '0'],
    ['inverse contracts count in money', inverse, 'USD', '6000', '6000'],
    ['inverse contracts for an amount of the coin', inverse, 'BTC', '0.1', '6000'],
    ['an option counts at the spot price', call, 'USD', '600', '10'],
    ['spot stays as it was typed', spot, 'BTC', '0.5', '0.5'],
    ['spot for money is sent in the underlying', spot, 'INR', '5000', '0.000625'],
    ['spot for money is never rounded up', spot, 'INR', '100', '0.0000125'],
    ['nothing', vanilla, 'USD', '', '0'],
    ['only a point', vanilla, 'BTC', '.', '0'],
    ['a unit of another contract', vanilla, 'ETH', '5', '0'],
    ['no price yet', without(0, vanilla), 'USD', '600', '0'],
    ['no price yet for spot', without(0, spot), 'INR', '600', '0'],
    ['a price below zero', without(-5, vanilla), 'USD', '600', '0'],
    ['more digits than a number holds', vanilla, CONTRACTS, '9'.repeat(400), '0'],
    [
      'a long number stays one',
      vanilla,
      CONTRACTS,
      '1000000000000000000000000',
      '1'.padEnd(25, '0'),
    ],
  ])('%s', (_name, terms, unit, quantity, size) => {
    expect(convertQuantityToSize(terms, unit, quantity)).toBe(size);
  });
});

describe('a size as the quantity in a unit', () => {
  it.each([
    ['contracts', vanilla, CONTRACTS, 12, '12'],
    ['the underlying', vanilla, 'BTC', 12, '0.012'],
    ['money', vanilla, 'USD', 12, '720'],
    ['money is cut, not rounded', without(60_000.5555, vanilla), 'USD', 12, '720'],
    ['inverse contracts as money', inverse, 'USD', 6000, '6000'],
    ['inverse contracts as an amount of the coin', inverse, 'BTC', 6000, '0.1'],
    ['an inverse contract without a price', without(0, inverse), 'BTC', 6000, '0'],
    ['spot in the underlying', spot, 'BTC', 0.000625, '0.000625'],
    ['spot as money', spot, 'INR', 0.000625, '5000'],
    ['a tiny amount is no exponent', spot, 'BTC', 1e-7, '0.0000001'],
    ['nothing', vanilla, 'BTC', 0, '0'],
    ['no unit yet', vanilla, undefined, 12, ''],
    ['a unit of another contract', vanilla, 'ETH', 12, ''],
  ])('%s', (_name, terms, unit, size, quantity) => {
    expect(convertSizeToQuantity(terms, unit, size)).toBe(quantity);
  });
});
