/*
 * Builds trading accounts as plain data: an empty one, and a demo one laid over it. The demo takes
 * its contracts, its clock and some prices from the market passed in, then writes positions and
 * orders straight into the account's maps. Nothing is checked, booked or published on the way, so
 * the figures in the tables have to agree with each other by hand.
 */
import type { Order, TradingAccount } from './account';
import type { Contract } from './contract';
import { contractById, type Market, markPrice } from './market';

/** An account without anything in it. */
export function emptyAccount(id: number): TradingAccount {
  // Maps and lists are made anew on every call, so no two accounts share them.
  return {
    id,
    marginMode: 'isolated',
    wallets: new Map([['USD', { balance: 0, feeCredit: 0 }]]),
    positions: new Map(),
    orders: new Map(),
    leverages: new Map(),
    pastOrders: [],
    fills: [],
    ledger: [],
    robotEquity: 0,
    waivedFees: 0,
    discount: 0,
    topsUpNewPositions: false,
  };
}

/** The demo portfolio: futures and options, long and short, and one order of every kind. */
export function demoAccount(market: Market, id: number, firstOrderId: number): TradingAccount {
  const account: TradingAccount = {
    ...emptyAccount(id),
    wallets: new Map([
      ['USD', { balance: 2500, feeCredit: 12.5 }],
      ['INR', { balance: 42_000, feeCredit: 0 }],
      ['BTC', { balance: 0.015, feeCredit: 0 }],
      ['ETH', { balance: 0.2, feeCredit: 0 }],
    ]),
    robotEquity: 150,
    waivedFees: 40,
    discount: 0.25,
  };
  // The ids used below are fixed, so a market that lacks one of them stops the build with an error
  // instead of leaving a gap.
  const contract = (contractId: number): Contract => {
    const found = contractById(market, contractId);
    if (!found) throw new Error(`No contract ${contractId}`);
    return found;
  };
  const [bitcoin, ether, call, put] = [contract(27), contract(28), contract(212), contract(213)];
  // Of the first expiry, and bought a moment ago.
  const bought = [contract(203), contract(202)];

  // A minus in size means short. Options held long carry no margin, while the short put does,
  // which matches how changePosition treats them.
  const positions = [
    { contract: bitcoin, size: 50, entryPrice: 95_200, margin: 476 },
    { contract: ether, size: -60, entryPrice: 3340, margin: 200.4 },
    { contract: call, size: 100, entryPrice: 2400, margin: 0 },
    { contract: put, size: -20, entryPrice: 1100, margin: 192 },
    ...bought.map((option) => ({
      contract: option,
      size: 30,
      entryPrice: markPrice(market, option),
      margin: 0,
    })),
  ];
  for (const position of positions) {
    account.positions.set(position.contract.id, { ...position, autoTopup: false });
  }

  const orders: Partial<Order>[] = [
    { contract: bitcoin, side: 'buy', size: 20, limitPrice: 95_000 },
    {
      contract: bitcoin,
      side: 'sell',
      size: 50,
      isMarket: true,
      stop: { kind: 'stop_loss_order', price: 93_000, trigger: 'mark_price' },
      reduceOnly: true,
    },
    {
      contract: bitcoin,
      side: 'sell',
      size: 50,
      limitPrice: 99_000,
      stop: { kind: 'take_profit_order', price: 99_000, trigger: 'last_traded_price' },
      reduceOnly: true,
      isBracketLeg: true,
    },
    {
      contract: ether,
      side: 'buy',
      size: 60,
      isMarket: true,
      stop: {
        kind: 'stop_loss_order',
        price: markPrice(market, ether) + 50,
        trigger: 'mark_price',
        trail: 50,
      },
      reduceOnly: true,
    },
    {
      contract: call,
      side: 'sell',
      size: 40,
      unfilled: 25,
      averageFillPrice: 2900,
      limitPrice: 2900,
      reduceOnly: true,
    },
  ];
  for (const [position, order] of orders.entries()) {
    // The first order is 20 minutes old and the fifth 40, so here a higher id means an older
    // order.
    const placedAt = market.now - (20 + 5 * position) * 60_000;
    // The spread comes after the defaults, so the order on the call keeps its own unfilled 25 of
    // 40. Ids run from firstOrderId to firstOrderId + 4, and the caller must keep them free.
    account.orders.set(firstOrderId + position, {
      contract: bitcoin,
      side: 'buy',
      size: 0,
      unfilled: order.size ?? 0,
      isMarket: false,
      reduceOnly: false,
      postOnly: false,
      timeInForce: 'gtc',
      isBracketLeg: false,
      state: order.stop ? 'pending' : 'open',
      createdAt: placedAt,
      updatedAt: placedAt,
      ...order,
      id: firstOrderId + position,
    });
  }
  return account;
}
