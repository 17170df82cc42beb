import { INR_PER_USD, OPENING_PRICES, type OpeningPrice } from './assets';
import { type Contract, isOption } from './contract';
import { ceilTo, floorTo, rounded, roundTo } from './decimal';
import { type ChainOptions, openingContracts } from './listing';
import { callGreeks, callPrice, type Greeks, impliedVolatility, putPrice } from './optionPricing';
import { noise, normal, seededRandom } from './random';
import { DAY_MS, HOUR_MS } from './times';

export interface Underlying extends OpeningPrice {
  /** Prices at the end of past hours, oldest first. */
  hours: { at: number; price: number }[];
  /** How often the price has moved; gives the order book its sizes. */
  moves: number;
}

export interface Trade {
  price: number;
  size: number;
  buyerRole: 'taker' | 'maker';
  at: number;
}

export interface Market {
  /** Milliseconds since 1970. Everything on this exchange happens at this time. */
  now: number;
  random: () => number;
  underlyings: Map<string, Underlying>;
  /** Expired contracts stay, so that old orders and fills keep their names. */
  contracts: Contract[];
  recentTrades: Map<number, Trade[]>;
}

export interface Quotes {
  bid?: number;
  ask: number;
}

const YEAR_MS = 365 * DAY_MS;
const REMEMBERED_HOURS = 72;
const REMEMBERED_TRADES = 50;
/** Perpetuals trade this far above the spot price. */
const BASIS: Record<string, number> = { BTC: 9.5, ETH: 0.5, SOL: -0.02, DOGE: 0.0001 };
const YEARLY_CARRY = 0.08;
/** A usual price move, as a share of the price. */
const USUAL_MOVE = 0.0001;

/** Prices that two contracts open at; the volatility of their strikes follows from them. */
const OPENING_OPTION_PRICES: Record<number, number> = { 212: 2490, 213: 1050 };

export function openMarket(seed: number, now: number, chains?: ChainOptions): Market {
  const random = seededRandom(seed);
  const market: Market = {
    now,
    random,
    underlyings: new Map(
      OPENING_PRICES.map((opening) => [
        opening.asset,
        { ...opening, hours: pastHours(opening, now, seed), moves: 0 },
      ]),
    ),
    contracts: openingContracts(now, chains),
    recentTrades: new Map(),
  };
  setVolatilities(market);
  for (const contract of market.contracts.filter(isOption)) fillDay(market, contract);
  return market;
}

export function underlyingOf(market: Market, asset: string): Underlying {
  const underlying = market.underlyings.get(asset);
  if (!underlying) throw new Error(`Nothing trades on ${asset}`);
  return underlying;
}

export function liveContracts(market: Market): Contract[] {
  return market.contracts.filter(({ state }) => state === 'live');
}

export function contractById(market: Market, id: number): Contract | undefined {
  return market.contracts.find((contract) => contract.id === id);
}

export function contractBySymbol(market: Market, symbol: string): Contract | undefined {
  return market.contracts.find((contract) => contract.symbol === symbol);
}

/** The price of the underlying in the currency that the contract is quoted in. */
export function spotPrice(market: Market, contract: Contract): number {
  const underlying = underlyingOf(market, contract.underlying);
  return contract.quoting === 'INR' ? rupeePrice(underlying) : underlying.price;
}

/** Coins are sold for rupees at what their perpetual costs. */
export function rupeePrice(underlying: Underlying): number {
  return rounded(rounded(underlying.price + basisOf(underlying)) * INR_PER_USD);
}

const basisOf = ({ asset }: Underlying) => BASIS[asset] ?? 0;

/** What the contract is worth now, or would be worth at another price of its underlying. */
export function markPrice(
  market: Market,
  contract: Contract,
  spot = underlyingOf(market, contract.underlying).price,
): number {
  const underlying = underlyingOf(market, contract.underlying);
  const years = yearsLeft(market, contract);
  switch (contract.type) {
    case 'perpetual_futures':
      return roundTo(spot + basisOf(underlying), contract.tickSize);
    case 'futures':
      return roundTo(spot * Math.exp(YEARLY_CARRY * years), contract.tickSize);
    case 'spot':
      return roundTo((spot + basisOf(underlying)) * INR_PER_USD, contract.tickSize);
    case 'interest_rate_swaps':
      return contract.day.open;
    default:
      return roundTo(fairValue(contract, spot, years, contract.volatility), contract.tickSize / 10);
  }
}

/** The price of the underlying at which a contract other than an option is worth this much. */
export function underlyingPriceFor(market: Market, contract: Contract, price: number): number {
  const underlying = underlyingOf(market, contract.underlying);
  if (contract.type === 'futures') {
    return rounded(price / Math.exp(YEARLY_CARRY * yearsLeft(market, contract)));
  }
  const inDollars = contract.quoting === 'INR' ? price / INR_PER_USD : price;
  return rounded(inDollars - basisOf(underlying));
}

export function quotes(market: Market, contract: Contract): Quotes {
  const mark = markPrice(market, contract);
  const ask = ceilTo(mark + contract.halfSpread, contract.tickSize);
  const bid = Math.min(
    floorTo(mark - contract.halfSpread, contract.tickSize),
    rounded(ask - contract.tickSize),
  );
  return bid > 0 ? { bid, ask } : { ask };
}

/** Volatility at which an option would cost this much; undefined when no volatility does. */
export function volatilityAt(
  market: Market,
  contract: Contract,
  price: number,
): number | undefined {
  const { price: spot } = underlyingOf(market, contract.underlying);
  const years = yearsLeft(market, contract);
  return impliedVolatility(price, (volatility) => fairValue(contract, spot, years, volatility));
}

export function greeks(market: Market, contract: Contract): Greeks {
  const { strike = 0, volatility } = contract;
  const { price: spot } = underlyingOf(market, contract.underlying);
  const call = callGreeks({ spot, strike, years: yearsLeft(market, contract), volatility });
  if (contract.type === 'put_options') return { ...call, delta: call.delta - 1 };
  if (contract.type !== 'move_options') return call;
  return {
    delta: 2 * call.delta - 1,
    gamma: 2 * call.gamma,
    vega: 2 * call.vega,
    theta: 2 * call.theta,
  };
}

/** Moves one underlying by at least one step, and all that is priced by it. */
export function movePrice(market: Market, underlying: Underlying): void {
  const draw = normal(market.random);
  const steps = Math.max(
    1,
    Math.round((Math.abs(draw) * underlying.price * USUAL_MOVE) / underlying.step),
  );
  const move = Math.sign(draw || 1) * steps * underlying.step;
  underlying.price = Math.max(rounded(underlying.price + move), underlying.step);
  underlying.moves += 1;
}

/** Trades among strangers that this price move brings; returns the contracts that traded. */
export function tradeAmongOthers(market: Market, underlying: Underlying): Contract[] {
  return liveContracts(market).filter((contract) => {
    const { id, tradingStatus, isLively, type } = contract;
    const chance = type === 'perpetual_futures' ? 0.5 : 0.05;
    if (contract.underlying !== underlying.asset || !isLively) return false;
    if (tradingStatus !== 'operational' || noise(id, underlying.moves, 1) > chance) return false;
    const { bid, ask } = quotes(market, contract);
    const isBought = noise(id, underlying.moves, 2) < 0.5 || bid === undefined;
    const share = noise(id, underlying.moves, 3) ** 3;
    recordTrade(market, contract, {
      price: isBought ? ask : bid,
      size: contract.type === 'spot' ? rounded(0.01 + share) : 1 + Math.round(share * 500),
      buyerRole: isBought ? 'taker' : 'maker',
      at: market.now,
    });
    return true;
  });
}

export function recordTrade(market: Market, contract: Contract, trade: Trade): void {
  const { day } = contract;
  const amount = contract.contractValue * trade.size;
  const volume = contract.inverse ? amount / trade.price : amount;
  day.close = trade.price;
  day.high = Math.max(day.high, trade.price);
  day.low = Math.min(day.low, trade.price);
  day.volume = rounded(day.volume + volume);
  const turnover = volume * underlyingOf(market, contract.underlying).price;
  day.turnoverUsd = Math.round((day.turnoverUsd + turnover) * 100) / 100;
  const trades = market.recentTrades.get(contract.id) ?? [];
  market.recentTrades.set(contract.id, [trade, ...trades].slice(0, REMEMBERED_TRADES));
}

/** Closes the books of every hour that has ended by now. */
export function rememberHours(market: Market): void {
  for (const { hours, price } of market.underlyings.values()) {
    for (let last = hours.at(-1)?.at ?? market.now; last + HOUR_MS <= market.now; ) {
      last += HOUR_MS;
      hours.push({ at: last, price });
    }
    hours.splice(0, hours.length - REMEMBERED_HOURS);
  }
}

function yearsLeft(market: Market, { settlesAt }: Contract): number {
  return settlesAt === undefined ? 0 : Math.max(settlesAt - market.now, 0) / YEAR_MS;
}

function fairValue(contract: Contract, spot: number, years: number, volatility: number): number {
  const { type, strike = 0, legs = [] } = contract;
  const terms = { spot, strike, years, volatility };
  if (type === 'call_options') return callPrice(terms);
  if (type === 'put_options') return putPrice(terms);
  if (type === 'move_options') return callPrice(terms) + putPrice(terms);
  return legs.reduce((sum, leg) => {
    const price = callPrice({ ...terms, strike: leg.strike });
    return sum + (leg.side === 'buy' ? price : -price);
  }, 0);
}

function setVolatilities(market: Market): void {
  const fixed = new Map<string, number>();
  const seriesOf = ({ underlying, strike, settlesAt }: Contract) =>
    `${underlying} ${strike} ${settlesAt}`;
  for (const [id, price] of Object.entries(OPENING_OPTION_PRICES)) {
    const contract = contractById(market, Number(id));
    const volatility = contract && volatilityAt(market, contract, price);
    if (volatility) fixed.set(seriesOf(contract), volatility);
  }
  for (const contract of market.contracts.filter(isOption)) {
    const { price } = underlyingOf(market, contract.underlying);
    const distance = Math.log((contract.strike ?? price) / price);
    // Far strikes cost more volatility, low ones most of all.
    contract.volatility =
      fixed.get(seriesOf(contract)) ?? 0.32 + Math.min(20 * distance ** 2 - 0.3 * distance, 0.5);
  }
}

/** Gives an option a past day that fits the price it opens at. */
export function fillDay(market: Market, contract: Contract): void {
  const { day, id } = contract;
  const { ask } = quotes(market, contract);
  const mark = Math.max(markPrice(market, contract), contract.tickSize);
  const change = noise(id, 3) * 0.3 - 0.15;
  day.close = roundTo(Math.min(mark * 1.002, ask), contract.tickSize);
  day.open = Math.max(roundTo(mark / (1 + change), contract.tickSize), contract.tickSize);
  day.high = roundTo(Math.max(day.open, day.close) * 1.08, contract.tickSize);
  day.low = roundTo(Math.min(day.open, day.close) * 0.93, contract.tickSize);
  day.volume = rounded(
    Math.round((day.turnoverUsd / underlyingOf(market, contract.underlying).price) * 100) / 100,
  );
}

/** Three days of hourly prices that lead through the price a day ago to the opening price. */
function pastHours({ asset, price, dayAgo, step }: OpeningPrice, now: number, seed: number) {
  const lastHour = Math.floor(now / HOUR_MS) * HOUR_MS;
  return Array.from({ length: REMEMBERED_HOURS }, (_, position) => {
    const hoursAgo = REMEMBERED_HOURS - 1 - position;
    const trend = hoursAgo < 24 ? price + ((dayAgo - price) * hoursAgo) / 24 : dayAgo;
    const wobble = Math.sin((Math.PI * hoursAgo) / 24) * 0.004;
    const jitter = (noise(asset.charCodeAt(0), hoursAgo, seed) - 0.5) * 0.004;
    const isFixed = hoursAgo % 24 === 0;
    return {
      at: lastHour - hoursAgo * HOUR_MS,
      price: roundTo(trend * (isFixed ? 1 : 1 + wobble + jitter), step),
    };
  });
}
