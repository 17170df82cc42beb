import { type Numeric, numberOf } from '../numeric';
import { isNotionalInverse } from '../products/instruments';

type PriceMovement = 'up' | 'down';

/** A public trade as the exchange sends it. */
export interface PublicTrade {
  price: Numeric;
  size: Numeric;
  /** µs since the epoch */
  timestamp: number;
  buyer_role?: string;
}

/** A public trade, compared with the one before it. */
export interface RecentTrade extends PublicTrade {
  datetime: Date;
  price_movement: PriceMovement;
  has_changed: boolean;
}

type Previous = { price: Numeric; price_movement?: PriceMovement };

/** An unchanged price keeps the movement of the trade before; the first trade counts as up. */
export function calcPriceMovement<Trade extends { price: Numeric }>(
  trade: Trade,
  previous?: Previous,
): Trade & Pick<RecentTrade, 'price_movement' | 'has_changed'> {
  const change = comparator(numberOf(trade.price), numberOf(previous?.price));
  return {
    ...trade,
    price_movement: change === 0 ? (previous?.price_movement ?? 'up') : change > 0 ? 'up' : 'down',
    has_changed: change !== 0,
  };
}

/** The incoming trade, marked against the last one. */
export const updateRecentTrades = (last: Previous | undefined, trade: PublicTrade): RecentTrade =>
  calcPriceMovement({ ...trade, datetime: new Date(trade.timestamp / 1000) }, last);

export const reduceTradesWithPriceMovement = (
  marked: readonly RecentTrade[],
  trade: PublicTrade,
): RecentTrade[] => [...marked, updateRecentTrades(marked.at(-1), trade)];

/** Marks each trade against the next older one; the list is newest first and stays so. */
export function populatePriceMovement(trades: readonly PublicTrade[]): RecentTrade[] {
  const oldestFirst = [...trades].reverse();
  let older: RecentTrade | undefined;
  return oldestFirst
    .map((trade) => {
      older = updateRecentTrades(older, trade);
      return older;
    })
    .reverse();
}

export const createRecentTradesWithMoment = (response?: {
  trades?: readonly PublicTrade[] | null;
}): RecentTrade[] | undefined =>
  response?.trades ? populatePriceMovement(response.trades) : undefined;

export const comparator = <Value extends number | string>(a: Value, b: Value): -1 | 0 | 1 =>
  a < b ? -1 : a > b ? 1 : 0;

/** The colour name of the last traded price. */
export function getLastTradeColor(
  price: Numeric,
  previousPrice: Numeric,
  movement?: string,
): 'success' | 'error' {
  const change = comparator(numberOf(price), numberOf(previousPrice));
  return change > 0 || (change === 0 && movement === 'up') ? 'success' : 'error';
}

/** The unit in which trade sizes are shown. */
export const getSizeSymbolForTrades = (product: {
  notionalType?: string;
  contractCurrency?: string;
  underlyingSymbol?: string;
}): string | undefined =>
  isNotionalInverse(product.notionalType) ? product.contractCurrency : product.underlyingSymbol;
