/*
 * Checks the profit of open positions from single contracts up to the total of a balance, along
 * with the exit prices and cashflows behind it. Most cases build a position with `held` and feed
 * it the same fixed prices, so a result depends only on product, size and entry price. One
 * property test covers the symmetry of long and short with random prices, and the swap case runs
 * on a frozen clock.
 */
import fc from 'fast-check';
import type { Position, PositionWithProduct, Product } from '../records';
import {
  calculateUnrealizedCashflow,
  getBalanceUnrealizedPnl,
  getIrsUnrealizedPnl,
  getTotalUnrealizedPnl,
  getUnrealizedPnl,
  openPositionExitPrice,
} from './unrealizedPnl';

/**
 * Asset ids, not amounts; they tell apart the currencies in which positions settle.
 */
const USD = 5;
const BTC = 2;
/**
 * The mark price lies off the tick on purpose, so that rounding shows. Bid and ask differ to
 * reveal which side of the book was used.
 */
const PRICES = { mark_price: '510.07', best_bid: '15', best_ask: '16' };
const getMarkPriceObjectFromSocketByProductId = () => PRICES;

/**
 * Fills in a vanilla perpetual that settles in USD. The given product fields are spread last and
 * therefore win over these defaults.
 */
const held = (
  product: Partial<Product>,
  position: Partial<Omit<Position, 'size'>> & { size: number },
): PositionWithProduct => ({
  product_id: 27,
  product_symbol: 'X',
  ...position,
  product: {
    id: 27,
    symbol: 'X',
    contract_type: 'perpetual_futures',
    notional_type: 'vanilla',
    contract_value: '1',
    tick_size: '0.5',
    settling_asset_id: USD,
    ...product,
  },
});

const FUTURE = { contract_value: '0.1' };
const INVERSE = { notional_type: 'inverse', tick_size: '1' };
const CALL = { contract_type: 'call_options' };

/** Futures close at 510, options at 15 (long) or 16 (short). */
it.each([
  ['future, long: 0.1 × 10 × (510 − 500)', FUTURE, 10, 500, 10, 10],
  ['future, short', FUTURE, -10, 500, -10, -10],
  ['inverse, long: 100 ÷ 400 − 100 ÷ 510', INVERSE, 100, 400, 0.0539, 0.0539],
  ['inverse, short', INVERSE, -100, 400, -0.0539, -0.0539],
  ['inverse without an entry price', INVERSE, 100, undefined, 0, 0],
  ['call, long: 2 × (15 − 10), of which 30 is still to come', CALL, 2, 10, 10, 30],
  ['call, short: −2 × (16 − 10)', CALL, -2, 10, -12, -32],
  ['MOVE', { contract_type: 'move_options' }, 1, 10, 5, 15],
  ['combo', { contract_type: 'options_combos' }, 1, 10, 5, 15],
  ['spread, even with inverse notional', { ...INVERSE, contract_type: 'spreads' }, 1, 500, 10, 10],
  ['swap', { contract_type: 'interest_rate_swaps' }, 1, 5, 0, 0],
])('%s', (_name, product, size, entry_price, pnl, cashflow) => {
  const position = held(product, { size, entry_price });
  // The flag is what lets live prices count; the next test leaves it out and gets the server's
  // values.
  const live = { getMarkPriceObjectFromSocketByProductId, isMarkPriceAvailable: true };
  expect(getTotalUnrealizedPnl({ positions: [position], ...live }).totalUpnl).toBeCloseTo(pnl, 4);
  // An option's cashflow is its whole closing value, 2 × 15 = 30, without taking off the entry
  // price. Four decimals are enough to accept 0.0539 for 0.25 − 0.19608.
  expect(calculateUnrealizedCashflow({ position, ...live })).toBeCloseTo(cashflow, 4);
});

// The option's cashflow is the server's profit less what was already realized, 5 − 2 = 3. The
// future keeps its 5 and ignores the realized part.
it("falls back to the server's values without live prices", () => {
  const values = { size: 1, unrealized_pnl: '5', realized_cashflow: '2' };
  const resultAndCashflow = (product: Partial<Product>) => {
    const position = held(product, values);
    return [
      getTotalUnrealizedPnl({ positions: [position], getMarkPriceObjectFromSocketByProductId })
        .totalUpnl,
      calculateUnrealizedCashflow({ position, getMarkPriceObjectFromSocketByProductId }),
    ];
  };
  expect(resultAndCashflow(CALL)).toEqual([5, 3]);
  expect(resultAndCashflow(FUTURE)).toEqual([5, 5]);
});

// An empty list adds up to 0, whereas a missing list leaves the total undefined.
it('has no total without positions', () => {
  const lookup = { getMarkPriceObjectFromSocketByProductId };
  expect(getTotalUnrealizedPnl({ positions: [], ...lookup })).toEqual({ totalUpnl: 0 });
  expect(getTotalUnrealizedPnl(lookup).totalUpnl).toBeUndefined();
});

it('closes futures on the tick, and options against the book', () => {
  const exitPrice = (position: PositionWithProduct) =>
    openPositionExitPrice({ position, getMarkPriceObjectFromSocketByProductId });
  // A tick of 0.5 turns 510.07 into 510.0; without a tick size one decimal is kept, giving 510.1.
  // A long option closes at the bid and a short one at the ask, both as numbers.
  expect(exitPrice(held(FUTURE, { size: 1 }))).toBe('510.0');
  expect(exitPrice(held({ tick_size: undefined }, { size: 1 }))).toBe('510.1');
  expect(exitPrice(held(CALL, { size: 1 }))).toBe(15);
  expect(exitPrice(held(CALL, { size: -1 }))).toBe(16);
});

it('loses on a short what a long gains', () => {
  // Prices that differ by less than a tick may earn nothing.
  const price = fc.integer({ min: 1, max: 1e8 }).map((cents) => cents / 100);
  fc.assert(
    fc.property(
      fc.constantFrom('vanilla', 'inverse'),
      fc.constantFrom('futures', 'put_options', 'spreads'),
      price,
      price,
      fc.integer({ min: 1, max: 1e6 }),
      (notionalType, contractType, entryPrice, exitPrice, size) => {
        const terms = { notionalType, contractType, entryPrice, exitPrice, contractValue: 0.001 };
        const long = getUnrealizedPnl({ ...terms, size });
        const short = getUnrealizedPnl({ ...terms, size: -size });
        // No tolerance here: the two results must be exact opposites.
        expect(long + short).toBe(0);
        // Equal prices must earn exactly 0, and a higher exit price must favour the long for
        // inverse contracts too.
        expect(Math.sign(long)).toBe(Math.sign(exitPrice - entryPrice));
      },
    ),
  );
});

// Each position earns as much as its size, 0.1 × size × 10, so the total shows which were counted:
// 10 + 20 = 30, without the 40 in the portfolio and the 80 settled in BTC.
it('counts towards a balance only positions that settle in it and stand outside the portfolio', () => {
  const positions = [
    held(FUTURE, { size: 10, entry_price: 500 }),
    held(FUTURE, { size: 20, entry_price: 500, margin_mode: 'cross' }),
    held(FUTURE, { size: 40, entry_price: 500, margin_mode: 'portfolio' }),
    held({ ...FUTURE, settling_asset_id: BTC }, { size: 80, entry_price: 500 }),
  ];
  const unrealized = getBalanceUnrealizedPnl({
    openPositions: positions,
    balanceAssetSymbol: 'USD',
    getAssetSymbolById: (id) => (id === USD ? 'USD' : 'BTC'),
    getMarkPriceObjectFromSocketByProductId,
    isMarkPriceAvailable: true,
  });
  expect(unrealized).toBe(30);
});

it('values a swap by what its rate earns until settlement', () => {
  // This moment lies 182.5 days into a year of 365, exactly halfway between creation and
  // settlement.
  jest.useFakeTimers({ now: new Date('2026-07-02T12:00:00Z') });
  const swap = {
    contract_type: 'interest_rate_swaps',
    contract_value: '100',
    settlement_time: '2027-01-01T00:00:00Z',
  };
  // 8 % of 1000 for the half year left, less 6 % for the whole year, at a spot price of 10
  const pnl = getIrsUnrealizedPnl({
    position: held(swap, { size: 10 }),
    spotPrice: 10,
    markPrice: 8,
    entryPrice: 6,
    createdAt: '2026-01-01T00:00:00Z',
  });
  // 1000 × 8 % × ½ ÷ 10 is 4, and 1000 × 6 % ÷ 10 is 6, so the swap stands at −2.
  expect(pnl).toBeCloseTo(4 - 6);
  jest.useRealTimers();
});
