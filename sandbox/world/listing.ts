/*
 * Builds the list of contracts a market starts with, and the replacement for one that has expired.
 * Contracts written out by hand come first, then generated option chains fill in the strikes that
 * are not among them. Each builder names what is special about a contract and passes it through
 * listed, which supplies the defaults and fits the day's prices to the tick. Where no trading day
 * is written down, quietDay makes one up from the contract's id. Option days get their prices
 * later from fillDay in the market, once volatilities are set.
 */
import type { Contract, Day } from './contract';
import { roundTo } from './decimal';
import { optionChains, USUAL_STRIKES } from './optionChains';
import { noise } from './random';
import { DAY_MS, expiryCode, nextExpiry } from './times';

export interface ChainOptions {
  /** Of the first expiry; the others have as many as usual. */
  strikeCount?: number;
  /** The first expiry comes this soon instead of at the next noon. */
  firstExpiryInMs?: number;
}

/** Far from the numbers of contracts that are written down, and of those listed later. */
const FIRST_CHAIN_ID = 1000;

/**
 * The four required fields are those for which listed has no default.
 */
type Listing = Partial<Contract> & Pick<Contract, 'id' | 'symbol' | 'type' | 'description'>;

/**
 * Every contract that trades when the market opens: one or two for each case a client must know, and
 * whole chains of options.
 */
export function openingContracts(now: number, chains: ChainOptions = {}): Contract[] {
  // A firstExpiryInMs of 0 counts as not given. Otherwise the sum is rounded up to the second, so
  // the expiry never comes earlier than asked: 1000900 becomes 1001000.
  const { firstExpiryInMs, strikeCount = USUAL_STRIKES } = chains;
  // Times travel in whole seconds.
  const daily = firstExpiryInMs
    ? Math.ceil((now + firstExpiryInMs) / 1000) * 1000
    : nextExpiry(now);
  // Counted from the usual next expiry and not from daily, so a shortened first expiry leaves the
  // later ones in place.
  const monthly = nextExpiry(now) + 15 * DAY_MS;
  const written = [
    ...perpetuals(),
    ...datedFutures(monthly),
    ...options(daily, monthly),
    ...others(monthly),
  ];
  const symbols = new Set(written.map(({ symbol }) => symbol));
  // Ids follow the place in the full chain and duplicates are dropped afterwards, which leaves
  // gaps in the ids. The filter has to come last, because option is what gives an entry its
  // symbol. Not being lively keeps tradeAmongOthers away from these contracts.
  const more = optionChains([daily, monthly - 9 * DAY_MS, monthly], strikeCount)
    .map(({ kind, underlying, strike, settlesAt }, place) => ({
      ...option(FIRST_CHAIN_ID + place, kind, underlying, strike, settlesAt),
      isDaily: settlesAt === daily,
      isLively: false,
    }))
    .filter(({ symbol }) => !symbols.has(symbol));
  return [...written, ...more];
}

/** The same contract for a later day, in place of one that has expired. */
export function successor(expired: Contract, id: number, expiry: number): Contract {
  // Terms and volatility carry over, and the six digits at the end of the symbol are replaced by
  // the new expiry code. The day must be a new object: recordTrade writes into it in place, so a
  // shared one would let new trades alter the expired contract's figures.
  return {
    ...expired,
    id,
    symbol: expired.symbol.replace(/\d{6}$/, expiryCode(expiry)),
    settlesAt: expiry,
    state: 'live',
    tradingStatus: 'operational',
    day: quietDay(id, 0, 0, 0),
  };
}

function perpetuals(): Contract[] {
  const perpetual = { type: 'perpetual_futures' } as const;
  // Day volumes are in coins, as recordTrade counts them, also for the inverse contract: 214.6
  // coins and a turnover of 20601600 make 96000 dollars a coin. XRPUSD has no close, which stands
  // for a day without a trade. SOLUSD is not operational, so no trades among others arise in it.
  return [
    listed({
      ...perpetual,
      id: 27,
      symbol: 'BTCUSD',
      description: 'Bitcoin Perpetual',
      tags: ['layer_1'],
      day: {
        open: 94500,
        high: 96800,
        low: 94210,
        close: 96010,
        volume: 12850.4,
        turnoverUsd: 1233638400,
        openInterestUsd: 412500000,
      },
    }),
    listed({
      ...perpetual,
      id: 28,
      symbol: 'ETHUSD',
      description: 'Ethereum Perpetual',
      underlying: 'ETH',
      contractValue: 0.01,
      tickSize: 0.05,
      makerRate: -0.0001,
      tags: ['layer_1', 'smart_contracts'],
      day: {
        open: 3350,
        high: 3382.5,
        low: 3271,
        close: 3298,
        volume: 194058.2,
        turnoverUsd: 640000000,
        openInterestUsd: 186200000,
      },
    }),
    listed({
      ...perpetual,
      id: 29,
      symbol: 'SOLUSD',
      description: 'Solana Perpetual',
      underlying: 'SOL',
      contractValue: 1,
      tickSize: 0.01,
      initialMargin: 1,
      maintenanceMargin: 0.5,
      tags: ['layer_1', 'sol_ecosystem'],
      tradingStatus: 'disrupted_post_only',
      day: {
        open: 185,
        high: 188.4,
        low: 181.2,
        close: 185,
        volume: 512300,
        turnoverUsd: 94775500,
        openInterestUsd: 31400000,
      },
    }),
    listed({
      ...perpetual,
      id: 30,
      symbol: 'XRPUSD',
      description: 'XRP Perpetual',
      underlying: 'XRP',
      contractValue: 1,
      tickSize: 0.0001,
      initialMargin: 1,
      maintenanceMargin: 0.5,
      tags: ['layer_1'],
      isLively: false,
      day: { open: 2.36, high: 2.36, low: 2.36, volume: 0, turnoverUsd: 0, openInterestUsd: 0 },
    }),
    listed({
      ...perpetual,
      id: 31,
      symbol: 'DOGEUSD',
      description: 'Dogecoin Perpetual',
      underlying: 'DOGE',
      contractValue: 100,
      tickSize: 0.00001,
      initialMargin: 2,
      maintenanceMargin: 1,
      tags: ['new', 'meme'],
      isNew: true,
      day: {
        open: 0.2865,
        high: 0.3312,
        low: 0.2811,
        close: 0.3205,
        volume: 88400000,
        turnoverUsd: 28332200,
        openInterestUsd: 9650000,
      },
    }),
    listed({
      ...perpetual,
      id: 32,
      symbol: 'BTCINV',
      description: 'Bitcoin Inverse Perpetual',
      settling: 'BTC',
      inverse: true,
      contractValue: 1,
      marginScaling: 0,
      sizeLimit: 5_000_000,
      impactSize: 500_000,
      tags: ['layer_1'],
      day: {
        open: 94500,
        high: 96790,
        low: 94215,
        close: 96004,
        volume: 214.6,
        turnoverUsd: 20601600,
        openInterestUsd: 12300000,
      },
    }),
  ];
}

function datedFutures(expiry: number): Contract[] {
  const future = { type: 'futures', settlesAt: expiry } as const;
  // The symbol has to end in the expiry code, because successor finds and replaces it there. For
  // the Bitcoin future, a close of 96305 after a rise of 0.0148 gives an open of about 94900.47,
  // which listed rounds to 94900.5.
  return [
    listed({
      ...future,
      id: 41,
      symbol: `BTCUSD-${expiryCode(expiry)}`,
      description: 'Bitcoin Futures',
      day: quietDay(41, 96305, 0.0148, 0.02),
    }),
    listed({
      ...future,
      id: 42,
      symbol: `ETHUSD-${expiryCode(expiry)}`,
      description: 'Ethereum Futures',
      underlying: 'ETH',
      contractValue: 0.01,
      tickSize: 0.05,
      tradingStatus: 'disrupted_cancel_only',
      day: quietDay(42, 3310, -0.0152, 0.02),
    }),
  ];
}

function options(daily: number, monthly: number): Contract[] {
  // Ids 212 and 213 are keys of OPENING_OPTION_PRICES in the market, so renumbering them would
  // drop their fixed opening prices. The volatility found there is shared by strike and expiry:
  // 211 takes that of 212, and 214 that of 213.
  return [
    ...[
      option(201, 'C', 'BTC', 95000, daily),
      option(202, 'P', 'BTC', 95000, daily),
      option(203, 'C', 'BTC', 96000, daily),
      option(204, 'P', 'BTC', 96000, daily),
      { ...option(205, 'C', 'BTC', 97000, daily), tradingStatus: 'halted' as const },
      option(206, 'P', 'BTC', 97000, daily),
      option(301, 'M', 'BTC', 95500, daily),
      option(302, 'M', 'BTC', 96000, daily),
    ].map((contract) => ({ ...contract, isDaily: true })),
    option(211, 'P', 'BTC', 96000, monthly),
    option(212, 'C', 'BTC', 96000, monthly),
    option(213, 'P', 'BTC', 90000, monthly),
    option(214, 'C', 'BTC', 90000, monthly),
    option(215, 'C', 'BTC', 100000, monthly),
    option(221, 'C', 'ETH', 3200, monthly),
    option(222, 'P', 'ETH', 3200, monthly),
    option(223, 'C', 'ETH', 3300, monthly),
    option(224, 'P', 'ETH', 3300, monthly),
    option(225, 'C', 'ETH', 3400, monthly),
    option(226, 'P', 'ETH', 3400, monthly),
  ];
}

/**
 * The key becomes the first part of the symbol, and the name goes into the description.
 */
const OPTION_KINDS = {
  C: { type: 'call_options', name: 'Call' },
  P: { type: 'put_options', name: 'Put' },
  M: { type: 'move_options', name: 'MOVE' },
} as const;

function option(
  id: number,
  kind: keyof typeof OPTION_KINDS,
  underlying: 'BTC' | 'ETH',
  strike: number,
  settlesAt: number,
): Contract {
  const { type, name } = OPTION_KINDS[kind];
  const isBitcoin = underlying === 'BTC';
  // The half spread is a fixed amount, so cheap options lose their bid: a Bitcoin option marked at
  // 500 is quoted 490 to 510, but one marked at 8 has an ask of 18 and no bid, as 8 - 10 is below
  // zero.
  return listed({
    id,
    symbol: `${kind}-${underlying}-${strike}-${expiryCode(settlesAt)}`,
    type,
    description: `${underlying} ${name} ${strike}`,
    underlying,
    strike,
    settlesAt,
    contractValue: isBitcoin ? 0.001 : 0.01,
    tickSize: isBitcoin ? 1 : 0.1,
    halfSpread: isBitcoin ? 10 : 0.8,
    maintenanceMargin: 2.5,
    initialMargin: 5,
    impactSize: 2000,
    takerRate: 0.0003,
    makerRate: 0.0003,
    // Prices of the day follow from the mark price once the market knows it.
    day: quietDay(id, 0, 0, 0.002),
  });
}

function others(expiry: number): Contract[] {
  const code = expiryCode(expiry);
  // The spot pairs settle in rupees, so open buys block rupees and open sells block coins. The
  // swap's mark price is simply its day's open, here 9.2 / 1.011 rounded to 9.1, so the figures of
  // that day set its price. The combo is worth the call bought at 96000 less the call sold at
  // 100000, and its legs must agree with the strikes in its symbol.
  return [
    listed({
      id: 401,
      symbol: 'BTC_INR',
      type: 'spot',
      description: 'Bitcoin',
      quoting: 'INR',
      settling: 'INR',
      contractValue: 1,
      tickSize: 1,
      halfSpread: 900,
      sizeLimit: 10,
      impactSize: 1,
      day: quietDay(401, 8_496_000, 0.0159, 0.0001),
    }),
    listed({
      id: 402,
      symbol: 'ETH_INR',
      type: 'spot',
      description: 'Ethereum',
      underlying: 'ETH',
      quoting: 'INR',
      settling: 'INR',
      contractValue: 1,
      tickSize: 1,
      halfSpread: 40,
      sizeLimit: 200,
      impactSize: 20,
      day: quietDay(402, 292_050, -0.0149, 0.0001),
    }),
    listed({
      id: 501,
      symbol: `IRS-BTC-${code}`,
      type: 'interest_rate_swaps',
      description: 'Bitcoin funding rate swap',
      settlesAt: expiry,
      tickSize: 0.01,
      halfSpread: 0.05,
      // Only shown: no formula for its result is settled, so nobody can open a position.
      tradingStatus: 'disrupted_cancel_only',
      isLively: false,
      day: quietDay(501, 9.2, 0.011, 0.001),
    }),
    listed({
      id: 502,
      symbol: `CS-BTC-96000-100000-${code}`,
      type: 'options_combos',
      description: 'BTC Call Spread 96000/100000',
      settlesAt: expiry,
      legs: [
        { side: 'buy', strike: 96000 },
        { side: 'sell', strike: 100000 },
      ],
      tickSize: 1,
      halfSpread: 10,
      maintenanceMargin: 2.5,
      initialMargin: 5,
      takerRate: 0.0003,
      makerRate: 0.0003,
      isLively: false,
      day: quietDay(502, 0, 0, 0.0005),
    }),
  ];
}

function listed(listing: Listing): Contract {
  // The listing is spread last so that its values win over the defaults. A key that is present but
  // undefined would win too, so optional values should be left out.
  const contract: Contract = {
    underlying: 'BTC',
    quoting: 'USD',
    settling: 'USD',
    inverse: false,
    contractValue: 0.001,
    tickSize: 0.5,
    halfSpread: 0,
    volatility: 0,
    isDaily: false,
    initialMargin: 0.5,
    maintenanceMargin: 0.25,
    marginScaling: 0.00001,
    maxLeverageNotional: 100_000,
    sizeLimit: 100_000,
    impactSize: 10_000,
    makerRate: 0.0002,
    takerRate: 0.0005,
    tags: [],
    isNew: false,
    state: 'live',
    tradingStatus: 'operational',
    isLively: true,
    day: quietDay(listing.id, 0, 0, 0),
    ...listing,
  };
  const { day, tickSize } = contract;
  // The close is left as given, since it may be missing. Rounding changes the day object in place,
  // so two contracts must not be given the same one.
  for (const price of ['open', 'high', 'low'] as const) {
    day[price] = roundTo(day[price], tickSize);
  }
  return contract;
}

/** A day that nobody has written down: some trading, in proportion to a share of the large markets. */
function quietDay(id: number, close: number, change: number, share: number): Day {
  // The change is measured from the open: a close of 110 and a change of 0.1 give an open of 100.
  // A close of 0 makes every price of the day 0.
  const open = close / (1 + change);
  // The share is taken of a billion dollars and scaled by noise: 0.02 with a draw of 0.5 gives
  // 20000000. The draws take just the id and a fixed number, not the market's random source, so
  // listing a contract does not shift later price moves.
  const turnoverUsd = Math.round(1e9 * share * (0.5 + noise(id, 1)));
  // At a close of 96305 that turnover makes a volume of 208, and a second draw of 0.5 gives an
  // open interest of 60000000. A close of 0 gets a volume of 0 instead of a division by zero.
  return {
    open,
    high: Math.max(open, close) * 1.006,
    low: Math.min(open, close) * 0.995,
    close,
    volume: close ? Math.round(turnoverUsd / close) : 0,
    turnoverUsd,
    openInterestUsd: Math.round(turnoverUsd * (1 + 4 * noise(id, 2))),
  };
}
