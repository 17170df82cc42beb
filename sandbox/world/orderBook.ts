import type { Contract, Side } from './contract';
import { rounded } from './decimal';
import { type Market, quotes, underlyingOf } from './market';
import { noise } from './random';

export interface Level {
  price: number;
  size: number;
}

/** What strangers offer on one side, best price first. */
export interface OrderBook {
  buy: Level[];
  sell: Level[];
}

const DEPTH = 25;

/**
 * The orders of market makers around the mark price. They are back as soon as they are taken, so
 * an order finds the same book however many came before it at this price.
 */
export function orderBook(market: Market, contract: Contract): OrderBook {
  const { bid, ask } = quotes(market, contract);
  return {
    buy: bid === undefined ? [] : levels(market, contract, 'buy', bid),
    sell: levels(market, contract, 'sell', ask),
  };
}

function levels(market: Market, contract: Contract, side: Side, best: number): Level[] {
  const { moves } = underlyingOf(market, contract.underlying);
  const direction = side === 'buy' ? -1 : 1;
  return Array.from({ length: DEPTH }, (_, place) => {
    const steps = place + Math.floor(place ** 2 / 2);
    const share =
      (0.03 + 0.15 * noise(contract.id, moves, direction * (place + 1))) * (1 + place / 8);
    const size = contract.impactSize * share;
    return {
      price: rounded(best + direction * steps * contract.tickSize),
      size: contract.type === 'spot' ? Math.round(size * 1000) / 1000 : Math.ceil(size),
    };
  }).filter(({ price, size }) => price > 0 && size > 0);
}

/** What an order would take from the book at once, and at which average price. */
export function takeFrom(
  market: Market,
  contract: Contract,
  side: Side,
  size: number,
  limit?: number,
): Level | undefined {
  const book = orderBook(market, contract);
  const offers = side === 'buy' ? book.sell : book.buy;
  let taken = 0;
  let weight = 0;
  for (const offer of offers) {
    const isTooDear =
      limit !== undefined && (side === 'buy' ? offer.price > limit : offer.price < limit);
    if (isTooDear || taken >= size) break;
    const piece = Math.min(offer.size, size - taken);
    taken = rounded(taken + piece);
    weight += contract.inverse ? piece / offer.price : piece * offer.price;
  }
  if (taken === 0) return undefined;
  return { size: taken, price: rounded(contract.inverse ? taken / weight : weight / taken) };
}
