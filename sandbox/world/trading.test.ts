/** @jest-environment node */
import { portfolioRecords } from '../records/accountRecords';
import type { TradingAccount } from './account';
import { advance } from './clock';
import { createWorld } from './createWorld';
import { setPrice } from './interventions';
import { equity, fundsOf, unrealizedProfit } from './margins';
import { contractBySymbol } from './market';
import { type NewOrder, placeOrder } from './placeOrder';
import { Refusal } from './refusal';
import type { World } from './world';

/**
 * Each call builds a world of its own, so what one test does to orders or prices cannot reach
 * another. With no moves per second the prices stand still until a test sets them, which lets the
 * expected figures be exact. The start lies six hours before noon, when contracts end.
 */
function openDemo() {
  const world = createWorld({ startAt: '2026-01-15T06:00:00Z', movesPerSecond: 0 });
  const account = world.accounts.get(4711);
  if (!account) throw new Error('The demo user has no account');
  return { world, account };
}

/**
 * An unlisted symbol fails here under its name, instead of passing undefined on into an order.
 */
function contractOf(world: World, symbol: string) {
  const contract = contractBySymbol(world.market, symbol);
  if (!contract) throw new Error(`No contract ${symbol}`);
  return contract;
}

/**
 * An order as the tests write it: a symbol takes the place of the contract, and the kind of order
 * follows from the limit price.
 */
type Wish = Omit<NewOrder, 'contract' | 'isMarket'> & { symbol: string };

function place(world: World, account: TradingAccount, { symbol, ...wish }: Wish) {
  // Leaving out the limit price makes a market order, also for an order with a stop.
  const isMarket = wish.limitPrice === undefined;
  return placeOrder(world, account, { contract: contractOf(world, symbol), isMarket, ...wish });
}

/**
 * Picks the members that the tests compare, and gives undefined where nothing is held. A closed
 * position must therefore be gone, not merely have size 0.
 */
function positionIn(account: TradingAccount, world: World, symbol: string) {
  const position = account.positions.get(contractOf(world, symbol).id);
  return position && { size: position.size, entry: position.entryPrice, margin: position.margin };
}

it('opens with the demo portfolio, whose parts fit together', () => {
  const { world, account } = openDemo();
  // The parts add up: 2500 less 190 for the resting order and 868.4 for the positions leaves
  // 1441.6.
  expect(fundsOf(world.market, account, 'USD')).toEqual({
    balance: 2500,
    available: 1441.6,
    orderMargin: 190,
    positionMargin: 868.4,
  });
  expect(unrealizedProfit(world.market, account)).toBe(72.173);
  expect(equity(world.market, account)).toBe(2800.97);

  account.marginMode = 'portfolio';
  // The last record stands for the whole portfolio. Its 300.97 is the gap between the equity of
  // 2800.97 and the balance of 2500.
  const whole = portfolioRecords(world.market, account).at(-1);
  expect(whole?.positions_upl).toBe('300.97');
});

// Best prices: BTCUSD 95999.5 / 96000, the call 2480 / 2500, the put 1040 / 1060.
it.each([
  [
    'selling a part realises its profit and frees its margin',
    { symbol: 'BTCUSD', side: 'sell', size: 20 },
    { size: 30, entry: 95200, margin: 285.6 },
    { balance: 2515.99, available: 1647.99 },
  ],
  [
    'selling more than is held opens the other side at the new price',
    { symbol: 'BTCUSD', side: 'sell', size: 80 },
    { size: -30, entry: 95999.5, margin: 287.9985 },
    // The resting buy order would now close the position, so it blocks nothing.
    { balance: 2539.975, available: 1859.5765 },
  ],
  [
    'a bought option is paid at once and needs no margin',
    { symbol: 'C-BTC-96000-300126', side: 'buy', size: 10 },
    { size: 110, entry: 2409.09090909, margin: 0 },
    { balance: 2475, available: 1416.6 },
  ],
  [
    'buying a sold option back frees its margin',
    { symbol: 'P-BTC-90000-300126', side: 'buy', size: 20 },
    undefined,
    { balance: 2478.8, available: 1612.4 },
  ],
] as const)('%s', (_name, wish, position, money) => {
  const { world, account } = openDemo();
  // In the first case 20 of the 50 contracts held from 95200 are sold at 95999.5, which realises
  // 799.5 × 20 × 0.001 = 15.99. Their margin of 190.4 is freed, so 2515.99 − 190 − 678 = 1647.99
  // is available.
  place(world, account, wish);
  // Adding to a position averages its entry: 100 calls at 2400 and 10 at 2500 give 265000 ÷ 110 =
  // 2409.09090909.
  expect(positionIn(account, world, wish.symbol)).toEqual(position);
  expect(fundsOf(world.market, account, 'USD')).toMatchObject(money);
});

it('settles inverse contracts in the coin and spot orders in both currencies', () => {
  const { world, account } = openDemo();
  // Margin is counted in the coin: 96 contracts are worth 96 ÷ 96000 = 0.001 BTC, of which a tenth
  // is 0.0001.
  place(world, account, { symbol: 'BTCINV', side: 'buy', size: 96 });
  expect(positionIn(account, world, 'BTCINV')).toEqual({ size: 96, entry: 96000, margin: 0.0001 });
  setPrice(world, contractOf(world, 'BTCINV'), 100_000);
  place(world, account, { symbol: 'BTCINV', side: 'sell', size: 96 });
  // The formula below gives 0.0000399952, so the expected 0.00004 also shows that amounts are
  // rounded.
  const [fee, profit] = account.ledger;
  // 96 × (1 ÷ 96000 − 1 ÷ 99999.5)
  expect(profit).toMatchObject({ asset: 'BTC', amount: 0.00004 });
  expect(fee).toMatchObject({ asset: 'BTC', kind: 'fee' });

  place(world, account, { symbol: 'ETH_INR', side: 'sell', size: 0.1 });
  expect(account.wallets.get('ETH')?.balance).toBe(0.1);
  // 0.1 × 292010 less a fee of 0.05 % with a quarter off
  expect(account.wallets.get('INR')?.balance).toBeCloseTo(42_000 + 29_201 - 10.95, 2);
});

it('fills a resting order at its own price when the market comes to it', () => {
  const { world, account } = openDemo();
  // The resting order buys 20 at its limit of 95000, not at the lower market price. The entry
  // becomes (50 × 95200 + 20 × 95000) ÷ 70 = 95142.85714286, and the margin 476 + 190 = 666.
  setPrice(world, contractOf(world, 'BTCUSD'), 94_990);
  expect(positionIn(account, world, 'BTCUSD')).toEqual({
    size: 70,
    entry: 95142.85714286,
    margin: 666,
  });
  expect(account.orders.has(9001)).toBe(false);
  // The 190 that the order had blocked are now part of the position's margin.
  expect(fundsOf(world.market, account, 'USD')).toMatchObject({ orderMargin: 0 });
});

it('triggers a stop, which closes the position and ends what hung on it', () => {
  const { world, account } = openDemo();
  // This fall passes both the resting buy at 95000 and the stop. The buy fills first and makes the
  // position 70, then the stop sells 50. The other order of events would leave 20 with an entry of
  // 95000.
  setPrice(world, contractOf(world, 'BTCUSD'), 92_900);
  expect(positionIn(account, world, 'BTCUSD')).toEqual({
    size: 20,
    entry: 95142.85714286,
    margin: 190.28571429,
  });
  expect([...account.orders.keys()]).not.toContain(9002);
});

it('lets a trailing stop follow a falling price and buy on the way back', () => {
  const { world, account } = openDemo();
  const ether = contractOf(world, 'ETHUSD');
  // The stop comes down with the price and stays 50 above it.
  setPrice(world, ether, 3200);
  expect(account.orders.get(9004)?.stop?.price).toBe(3250);
  // On the way up the stop keeps its 3250, since 3290 would be farther away. The price is still 10
  // short of it, so the position stays.
  setPrice(world, ether, 3240);
  expect(positionIn(account, world, 'ETHUSD')).toBeDefined();
  setPrice(world, ether, 3250);
  expect(positionIn(account, world, 'ETHUSD')).toBeUndefined();
});

it('takes over a lost position for its whole margin and no more', () => {
  const { world, account } = openDemo();
  const { balance } = fundsOf(world.market, account, 'USD');
  // Without its stop, the short of 0.6 ether from 3340 has only its margin of 200.4 to lose.
  account.orders.delete(9004);
  // At 3700 the short would have lost 0.6 × 360 = 216, more than its margin. Only the 200.4 may
  // leave the balance.
  setPrice(world, contractOf(world, 'ETHUSD'), 3700);
  expect(positionIn(account, world, 'ETHUSD')).toBeUndefined();
  expect(fundsOf(world.market, account, 'USD').balance).toBeCloseTo(balance - 200.4, 6);
});

it('pays options out at expiry, cancels their orders and lists the next day', () => {
  const { world, account } = openDemo();
  const call = { symbol: 'C-BTC-95000-150126', side: 'buy' } as const;
  place(world, account, { ...call, size: 10 });
  // This limit is too low to trade, so the order still rests when the contract expires.
  const order = place(world, account, { ...call, size: 10, limitPrice: 900 });
  // Read after the purchase, so that the premium does not enter the comparison.
  const { balance } = fundsOf(world.market, account, 'USD');
  // Six hours lead exactly to noon, which must already count as expired.
  advance(world, 6 * 3_600_000);
  // (95990.5 − 95000) × 10 contracts of 0.001
  expect(fundsOf(world.market, account, 'USD').balance).toBeCloseTo(balance + 9.905, 6);
  expect(order).toMatchObject({ state: 'cancelled', cancellationReason: 'contract_expired' });
  expect(contractOf(world, 'C-BTC-95000-150126').state).toBe('expired');
  expect(contractOf(world, 'C-BTC-95000-160126').state).toBe('live');
});

it.each([
  [
    'more margin than there is',
    { symbol: 'BTCUSD', side: 'buy', size: 200, limitPrice: 95_000 },
    // 1900 of margin and a fee of 7.125 less the credit, against 1441.6
    'insufficient_margin',
    { available_balance: '1441.6', required_additional_balance: '458.4' },
  ],
  [
    'beyond the position limit',
    { symbol: 'BTCUSD', side: 'buy', size: 99_950, limitPrice: 95_000 },
    'risk_limits_breached',
    // 1,050,000 of notional at ten times, less 50 held and 20 ordered
    { max_allowed_order_size: 10_866 },
  ],
  [
    'post-only, but it would trade',
    { symbol: 'BTCUSD', side: 'buy', size: 1, limitPrice: 96_000, postOnly: true },
    'immediate_execution_post_only',
    undefined,
  ],
  [
    'across an own order',
    { symbol: 'BTCUSD', side: 'sell', size: 1, limitPrice: 94_000 },
    'overlapping_buy_sell_orders',
    undefined,
  ],
  [
    'reduce-only on the side of the position',
    { symbol: 'BTCUSD', side: 'buy', size: 1, reduceOnly: true },
    'no_position_for_reduce_only',
    undefined,
  ],
  [
    'a stop whose price has passed',
    {
      symbol: 'BTCUSD',
      side: 'sell',
      size: 1,
      stop: { kind: 'stop_loss_order', price: 97_000, trigger: 'mark_price' },
    },
    'immediate_execution_stop_order',
    undefined,
  ],
  [
    'a market order in an auction',
    { symbol: 'SOLUSD', side: 'buy', size: 1 },
    'market_disrupted_post_only_mode',
    undefined,
  ],
  [
    'a price between two ticks',
    { symbol: 'BTCUSD', side: 'buy', size: 1, limitPrice: 95_000.2 },
    'bad_schema',
    expect.objectContaining({ schema_errors: [expect.objectContaining({ param: 'limit_price' })] }),
  ],
] as const)('refuses an order: %s', (_name, wish, code, context) => {
  const { world, account } = openDemo();
  const before = fundsOf(world.market, account, 'USD');
  let refusal: unknown;
  try {
    place(world, account, wish as Wish);
  } catch (error) {
    refusal = error;
  }
  // If nothing was thrown, the variable is still undefined and the test fails here.
  expect(refusal).toBeInstanceOf(Refusal);
  expect(refusal).toMatchObject({ code });
  // Compared on its own, so that a refusal without context has to have none.
  expect((refusal as Refusal).context).toEqual(context);
  // A refused order must leave no trace: the same funds and still the five orders of the demo
  // account.
  expect(fundsOf(world.market, account, 'USD')).toEqual(before);
  expect(account.orders.size).toBe(5);
});

it('gives the same prices for the same seed, however the time is cut', () => {
  const pricesAfter = (seed: number, steps: number[]) => {
    const world = createWorld({ seed, startAt: '2026-01-15T06:00:00Z' });
    for (const step of steps) advance(world, step);
    return [...world.market.underlyings.values()].map(({ price }) => price);
  };
  // The steps of 1, 333 and 59,666 also make 60,000 milliseconds, so only the way of cutting
  // differs.
  expect(pricesAfter(7, [60_000])).toEqual(pricesAfter(7, [1, 333, 59_666]));
  // Prices that never moved would pass the check above; another seed must lead elsewhere.
  expect(pricesAfter(7, [60_000])).not.toEqual(pricesAfter(8, [60_000]));
});
