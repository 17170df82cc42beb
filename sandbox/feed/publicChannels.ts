/*
 * Builds the frames of the public channels and decides which sockets get them. Subscribing calls
 * sendCurrent, which tells the present state for the symbols just asked for, and later news goes
 * through announcePublic. Both use the same frame builders, so the first frame and the following
 * ones have the same shape, except for trades, which start as a list. Frames are computed from the
 * world at the moment of sending, and nothing is remembered between them.
 */
import { productRecord } from '../records/productRecord';
import { maintenanceTimes } from '../records/settingsRecord';
import { tickerRecord } from '../records/tickerRecord';
import { indexSymbol } from '../world/assets';
import type { Contract } from '../world/contract';
import { decimalText } from '../world/decimal';
import {
  contractBySymbol,
  type Market,
  markPrice,
  quotes,
  rupeePrice,
  type Trade,
} from '../world/market';
import type { News } from '../world/news';
import { orderBook } from '../world/orderBook';
import type { StatusEvent } from '../world/serviceStatus';
import { HOUR_MS, microseconds } from '../world/times';
import type { World } from '../world/world';
import { type FeedSocket, hears } from './feedSocket';

const TOP_CONTRACTS = ['BTCUSD', 'ETHUSD', 'SOLUSD', 'XRPUSD'];
const FUNDING_HOURS = 8;

/** What the channels of contracts send at each price. */
const PRICE_CHANNELS: Record<string, (world: World, contract: Contract) => object> = {
  // The bid can be missing. As undefined it drops out of the JSON, so the frame then has no
  // best_bid field at all.
  mark_price({ market }, contract) {
    const { bid, ask } = quotes(market, contract);
    return {
      type: 'mark_price',
      product_id: contract.id,
      price: decimalText(markPrice(market, contract)),
      best_bid: bid === undefined ? undefined : decimalText(bid),
      best_ask: decimalText(ask),
    };
  },
  'v2/ticker': ({ market }, contract) => ({
    type: 'v2/ticker',
    ...tickerRecord(market, contract),
  }),
  // Both book channels send the whole book each time and differ only in the type they state.
  l2_orderbook: (world, contract) => bookFrame(world, contract, 'l2_orderbook'),
  l2_updates: (world, contract) => bookFrame(world, contract, 'l2_updates'),
};

/** What a channel has to say as soon as it is subscribed. */
export function sendCurrent(
  world: World,
  socket: FeedSocket,
  channel: string,
  symbols: string[],
): void {
  const { market } = world;
  // This channel and system_status do not depend on symbols, so they answer once, outside the
  // loop, however many symbols were listed.
  if (channel === 'web_ltp') socket.send(lastPricesFrame(world));
  if (channel === 'system_status') socket.send(statusFrame(world, 'snapshot'));
  for (const symbol of symbols) {
    // Comes before the contract lookup because index symbols are matched against the underlyings.
    // The "continue" below would skip a symbol that has no contract.
    if (channel === 'v2/spot_price') sendSpotPrice(world, socket, symbol);
    const contract = contractOf(market, symbol);
    if (!contract) continue;
    // The channel is text from the client. A plain lookup of "constructor" would find a member
    // that every object inherits and call it as a frame builder, so only own keys count.
    const frame = Object.hasOwn(PRICE_CHANNELS, channel) ? PRICE_CHANNELS[channel] : undefined;
    if (frame) socket.send(frame(world, contract));
    if (channel === 'funding_rate') socket.send(fundingFrame(world, contract));
    if (channel === 'all_trades') {
      // A contract without recent trades still gets its snapshot, with an empty list.
      const trades = (market.recentTrades.get(contract.id) ?? []).map((trade) =>
        tradeRecord(contract, trade),
      );
      socket.send({ type: 'all_trades_snapshot', symbol, trades });
    }
  }
}

/** Passes news on to everybody who has subscribed its channel. */
export function announcePublic(world: World, sockets: Iterable<FeedSocket>, news: News): void {
  switch (news.kind) {
    case 'prices':
      // Price news names an asset and not a contract. Which contracts it touches is worked out for
      // each socket from its subscriptions.
      for (const socket of sockets) sendPrices(world, socket, news.asset);
      break;
    case 'trade': {
      const { contract, trade } = news;
      for (const socket of sockets) {
        // One trade can bring a socket up to three frames, since each of these channels is checked
        // by itself.
        if (hears(socket, 'all_trades', contract.symbol)) {
          socket.send({ type: 'all_trades', ...tradeRecord(contract, trade) });
        }
        if (hears(socket, 'v2/ticker', contract.symbol)) {
          socket.send({ type: 'v2/ticker', ...tickerRecord(world.market, contract) });
        }
        // The last prices are subscribed under the symbol "top4", and the frame carries all of
        // them even when just one has traded.
        if (hears(socket, 'web_ltp', 'top4') && TOP_CONTRACTS.includes(contract.symbol)) {
          socket.send(lastPricesFrame(world));
        }
      }
      break;
    }
    case 'product': {
      // Built once before the loop, as it is the same for all sockets.
      const product = productRecord(world.market, news.contract);
      for (const socket of sockets) {
        if (!hears(socket, 'v2/product_updates')) continue;
        socket.send({ type: 'v2/product_updates', event: news.event, product });
      }
      break;
    }
    case 'status':
      for (const socket of sockets) {
        if (hears(socket, 'system_status')) socket.send(statusFrame(world, news.event));
      }
  }
}

function sendPrices(world: World, socket: FeedSocket, asset: string): void {
  for (const [channel, frame] of Object.entries(PRICE_CHANNELS)) {
    // Walks the symbols that the socket has subscribed instead of all contracts, so a socket
    // without price channels costs hardly anything.
    for (const symbol of socket.channels.get(channel) ?? []) {
      const contract = contractOf(world.market, symbol);
      // A symbol without a contract fails the comparison as well. Contracts that are not live get
      // no more price frames, though sendCurrent still answers for them.
      if (contract?.underlying === asset && contract.state === 'live') {
        socket.send(frame(world, contract));
      }
    }
  }
  // An asset has an index in dollars and one in rupees, and a change of its price moves both.
  for (const quote of ['USD', 'INR'] as const) {
    const symbol = indexSymbol(asset, quote);
    if (hears(socket, 'v2/spot_price', symbol)) sendSpotPrice(world, socket, symbol);
  }
}

/** Mark prices are subscribed as "MARK:BTCUSD". */
const contractOf = (market: Market, symbol: string) =>
  contractBySymbol(market, symbol.replace(/^MARK:/, ''));

function sendSpotPrice({ market }: World, socket: FeedSocket, symbol: string): void {
  // The symbol is not taken apart. The index names of each underlying are built and compared with
  // it, and a symbol that matches none brings no frame.
  for (const underlying of market.underlyings.values()) {
    const { asset, price } = underlying;
    if (symbol === indexSymbol(asset, 'USD')) {
      socket.send({ type: 'v2/spot_price', s: symbol, p: decimalText(price) });
    } else if (symbol === indexSymbol(asset, 'INR')) {
      socket.send({ type: 'v2/spot_price', s: symbol, p: decimalText(rupeePrice(underlying)) });
    }
  }
}

function lastPricesFrame({ market }: World) {
  const prices = TOP_CONTRACTS.map((symbol) => {
    // A contract without a close is told as null. With undefined its key would vanish from the
    // JSON, and the client would miss one of the symbols.
    const close = contractBySymbol(market, symbol)?.day.close;
    return [symbol, close === undefined ? null : decimalText(close)];
  });
  return { type: 'web_ltp', data: Object.fromEntries(prices) };
}

/**
 * The event is "snapshot" for a new subscriber and otherwise the one from the news. The rest is
 * the present status in both cases.
 */
function statusFrame({ status }: World, event: StatusEvent) {
  return {
    type: 'system_status',
    event,
    status: status.status,
    timestamp: microseconds(status.changedAt),
    ...maintenanceTimes(status),
  };
}

function bookFrame({ market }: World, contract: Contract, type: string) {
  const book = orderBook(market, contract);
  // Prices go out as decimal text while sizes stay numbers.
  const side = (levels: { price: number; size: number }[]) =>
    levels.map(({ price, size }) => ({ limit_price: decimalText(price), size }));
  return { type, symbol: contract.symbol, buy: side(book.buy), sell: side(book.sell) };
}

function fundingFrame({ market }: World, contract: Contract) {
  // The next funding is the first multiple of eight hours strictly after now. At hour 30, floor(30
  // / 8) + 1 is 4, which gives hour 32. At hour 32 exactly it gives 40, not 32 again.
  const period = FUNDING_HOURS * HOUR_MS;
  return {
    type: 'funding_rate',
    symbol: contract.symbol,
    funding_rate_8h: '0.01',
    predicted_funding_rate_8h: '0.01',
    next_funding_realization: microseconds((Math.floor(market.now / period) + 1) * period),
  };
}

/**
 * Serves the snapshot and the live frames alike, so a client can read both in the same way.
 */
function tradeRecord(contract: Contract, { price, size, buyerRole, at }: Trade) {
  return {
    symbol: contract.symbol,
    price: decimalText(price),
    size,
    buyer_role: buyerRole,
    timestamp: microseconds(at),
  };
}
