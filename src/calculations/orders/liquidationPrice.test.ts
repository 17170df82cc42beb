/*
 * Checks how an order merges with a position and at what price the outcome would be liquidated.
 * The merge is tested by itself first, then the price formulas from an empty position, where entry
 * and margin are simply those of the order. A property over random futures orders follows, and the
 * last tests cover the displayed text, including the case where the calculation yields no number.
 */
import fc from 'fast-check';
import { ContractType, NotionalType } from '@/config/constants/trading';
import {
  calculatePositionAndLiquidationPrice,
  getFormattedEstLiquidationPrice,
} from './liquidationPrice';

const { PERPETUAL_FUTURES } = ContractType;
const { VANILLA, INVERSE } = NotionalType;

/**
 * With size 0 the entry price of 1 must leave no trace: the rows that open a position expect the
 * order's own 100.
 */
const NO_POSITION = { entry_price: 1, margin: 0, size: 0 };
const LONG_10 = { entry_price: 100, margin: 40, size: 10 };

// Sizes are signed, a sale being negative, and each result lists entry price, net margin and net
// position. Selling 4 of 10 keeps the entry and 6 ÷ 10 of the old margin, 24. Selling 15 leaves 5
// short at the order's price, with 5 ÷ 15 of its margin of 60, which is 20.
it.each([
  ['opens', VANILLA, NO_POSITION, { margin: 50, price: 100, size: 10 }, [100, 50, 10]],
  ['opens', INVERSE, NO_POSITION, { margin: 50, price: 100, size: 10 }, [100, 50, 10]],
  // (10 × 100 + 10 × 200) ÷ 20
  ['adds', VANILLA, LONG_10, { margin: 40, price: 200, size: 10 }, [150, 80, 20]],
  // 20 ÷ (10 ÷ 100 + 10 ÷ 200)
  ['adds', INVERSE, LONG_10, { margin: 40, price: 200, size: 10 }, [133.3333, 80, 20]],
  ['closes a part', VANILLA, LONG_10, { margin: 30, price: 120, size: -4 }, [100, 24, 6]],
  ['reverses', VANILLA, LONG_10, { margin: 60, price: 120, size: -15 }, [120, 20, -5]],
  ['closes exactly', VANILLA, LONG_10, { margin: 40, price: 120, size: -10 }, [120, 0, 0]],
])('an order that %s (%s)', (_name, notionalType, position, order, expected) => {
  const { resultingPosition } = calculatePositionAndLiquidationPrice(
    PERPETUAL_FUTURES,
    notionalType,
    position,
    order,
    { contractValue: 1, maintainenceMargin: 0.5, spotPrice: 100 },
  );
  const [entryPrice, netMargin, netPosition] = expected;
  expect(resultingPosition.entryPrice).toBeCloseTo(entryPrice as number, 4);
  expect(resultingPosition.netMargin).toBeCloseTo(netMargin as number);
  // toBe tells 0 from −0, so an exactly closed position has to come out as plain 0.
  expect(resultingPosition.netPosition).toBe(netPosition);
});

interface Case {
  name: string;
  contractType: string;
  notionalType?: string;
  order: { price: number; margin: number; size: number };
  /**
   * Counts as 1 when left out, so that contracts and units of the underlying coincide.
   */
  contractValue?: number;
  /**
   * In percent: 0.5 at an entry of 100 shifts a vanilla price by 0.5.
   */
  maintenance: number;
  /**
   * Read only by the formulas for options and sold spreads.
   */
  spotPrice?: number;
  expected: number;
}

// Premium is price × contracts × contract value: 10 × 2 = 20 for the call, 20 × 2 × 0.01 = 0.4 for
// the MOVE. In the 0.001 BTC row, 10 contracts are 0.01 units, so the margin is worth 6000 a unit.
// A short's margin per unit is negative, which is why subtracting it raises the price.
it.each<Case>([
  {
    name: 'vanilla future, long: 100 − 10 + 0.5',
    contractType: ContractType.FUTURES,
    order: { price: 100, margin: 10, size: 1 },
    maintenance: 0.5,
    expected: 90.5,
  },
  {
    name: 'vanilla perpetual, short: 100 + 10 − 0.5',
    contractType: PERPETUAL_FUTURES,
    order: { price: 100, margin: 10, size: -1 },
    maintenance: 0.5,
    expected: 109.5,
  },
  {
    name: 'vanilla perpetual of 0.001 BTC: 60000 − 60 ÷ 0.01 + 300',
    contractType: PERPETUAL_FUTURES,
    order: { price: 60000, margin: 60, size: 10 },
    contractValue: 0.001,
    maintenance: 0.5,
    expected: 54300,
  },
  {
    name: 'inverse perpetual, long: 1 ÷ (0.01 + 0.001 − 0.00005)',
    contractType: PERPETUAL_FUTURES,
    notionalType: INVERSE,
    order: { price: 100, margin: 0.001, size: 1 },
    maintenance: 0.5,
    expected: 91.3242,
  },
  {
    name: 'inverse perpetual, short: 1 ÷ (0.01 − 0.001 + 0.00005)',
    contractType: PERPETUAL_FUTURES,
    notionalType: INVERSE,
    order: { price: 100, margin: 0.001, size: -1 },
    maintenance: 0.5,
    expected: 110.4972,
  },
  {
    name: 'sold call: (50 + 20) ÷ 2 − 10',
    contractType: ContractType.CALL_OPTIONS,
    order: { price: 10, margin: 50, size: -2 },
    maintenance: 1,
    spotPrice: 1000,
    expected: 25,
  },
  {
    name: 'sold MOVE of 0.01: (10 + 0.4) ÷ 2 ÷ 0.01 − 10',
    contractType: ContractType.MOVE_OPTIONS,
    order: { price: 20, margin: 10, size: -2 },
    contractValue: 0.01,
    maintenance: 1,
    spotPrice: 1000,
    expected: 510,
  },
  {
    name: 'bought put',
    contractType: ContractType.PUT_OPTIONS,
    order: { price: 10, margin: 50, size: 2 },
    maintenance: 1,
    spotPrice: 1000,
    expected: 0,
  },
  {
    name: 'sold spread: 20 + 5 + 10',
    contractType: ContractType.SPREADS,
    order: { price: 20, margin: 5, size: -1 },
    maintenance: 1,
    spotPrice: 1000,
    expected: 35,
  },
  {
    name: 'bought spread: its entry',
    contractType: ContractType.SPREADS,
    order: { price: 20, margin: 5, size: 1 },
    maintenance: 1,
    spotPrice: 1000,
    expected: 20,
  },
  {
    name: 'swap',
    contractType: ContractType.INTEREST_RATE_SWAPS,
    order: { price: 20, margin: 5, size: -1 },
    maintenance: 1,
    expected: 0,
  },
])('liquidation price of a $name', (example) => {
  const { liquidationPrice } = calculatePositionAndLiquidationPrice(
    example.contractType,
    example.notionalType ?? VANILLA,
    NO_POSITION,
    example.order,
    {
      contractValue: example.contractValue ?? 1,
      maintainenceMargin: example.maintenance,
      spotPrice: example.spotPrice,
    },
  );
  expect(liquidationPrice).toBeCloseTo(example.expected, 4);
});

it('liquidates longs below their entry and shorts above it', () => {
  fc.assert(
    fc.property(
      fc.constantFrom(VANILLA, INVERSE),
      fc.double({ min: 0.01, max: 1e5, noNaN: true }),
      fc.integer({ min: 1, max: 100_000 }),
      fc.integer({ min: 1, max: 50 }),
      (notionalType, price, contracts, leverage) => {
        // Margin is a share of the notional, which an inverse contract counts in coin. Leverage
        // stops at 50, so the margin is at least 2 % and outweighs the 0.5 % maintenance; at 200
        // the two would cancel and the price would equal the entry.
        const notional = notionalType === VANILLA ? contracts * price : contracts / price;
        const priceOf = (size: number) =>
          calculatePositionAndLiquidationPrice(
            PERPETUAL_FUTURES,
            notionalType,
            NO_POSITION,
            { price, size, margin: notional / leverage },
            { contractValue: 1, maintainenceMargin: 0.5 },
          ).liquidationPrice;
        expect(priceOf(contracts)).toBeLessThan(price);
        // Even at leverage 1 an inverse short keeps a positive price: margin cancels 1 ÷ price,
        // maintenance leaves 0.005 ÷ price, and the result is about 200 times the entry.
        expect(priceOf(-contracts)).toBeGreaterThan(price);
      },
    ),
  );
});

// Options show no price when margin is shared or when they are bought in isolated mode. The turbo
// row proves that turbo options are not held to this. On a tick of 0.5, 91.3242 becomes 91.5.
it.each([
  ['call_options', 'isolated', 'buy', 'NA'],
  ['call_options', 'isolated', 'sell', '91.5 USD'],
  ['options_combos', 'cross', 'sell', 'NA'],
  ['move_options', 'portfolio', 'sell', 'NA'],
  ['turbo_call_options', 'cross', 'buy', '91.5 USD'],
  ['perpetual_futures', 'cross', 'buy', '91.5 USD'],
])('%s in %s mode, %s: %s', (contractType, activeMarginMode, side, expected) => {
  expect(
    getFormattedEstLiquidationPrice({
      contractType,
      activeMarginMode,
      side,
      liquidationPrice: 91.3242,
      tickSize: '0.5',
      priceSymbol: 'USD',
    }),
  ).toBe(expected);
});

// Chains both functions: net margin and net position are 0, so the margin per unit is NaN, and the
// calculation passes that on for the formatter to catch.
it('has no liquidation price once an order closes the position', () => {
  const { liquidationPrice } = calculatePositionAndLiquidationPrice(
    PERPETUAL_FUTURES,
    VANILLA,
    LONG_10,
    { margin: 40, price: 120, size: -10 },
    { contractValue: 1, maintainenceMargin: 0.5, spotPrice: 100 },
  );
  const text = getFormattedEstLiquidationPrice({
    contractType: PERPETUAL_FUTURES,
    activeMarginMode: 'isolated',
    side: 'sell',
    liquidationPrice,
    tickSize: 0.5,
    priceSymbol: 'USD',
  });
  expect(text).toBe('NA');
});
