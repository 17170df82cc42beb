/*
 * Prepares the two sides of the order book as rows for display. Raw levels and the display options
 * go through the shared computation for one side, then asks are turned round and short sides are
 * filled up. The pickers choose between bids and asks by the side in the options: one takes that
 * side itself, the other the opposite.
 */
import type { Numeric } from '@/calculations/numeric';
import {
  type ComputedBookLevel,
  getComputedOrderbookData,
  type RawBookLevel,
} from '@/calculations/order-book/orderBook';
import { SIDE } from '@/config/constants/trading';

type Levels = readonly RawBookLevel[];

interface BookOptions {
  /** The price step that levels are gathered into. */
  depth?: Numeric;
  hideDepth?: boolean;
  tickSize?: Numeric;
}

interface SideOptions extends BookOptions {
  side: string;
}

const ROWS_SHOWN = 20;

/** Shown as a row without values. */
const FILLER: ComputedBookLevel = {
  average: Number.NaN,
  depth: Number.NaN,
  depthPercentage: Number.NaN,
  price: Number.NaN,
  size: Number.NaN,
  quotingNotionalSum: null,
  settlingNotionalSum: null,
  underlyingNotionalSum: null,
};

/** Turns the asks round and fills a short side up to 20 rows. */
export function sortedOrderbookData(
  side: string,
  levels: readonly ComputedBookLevel[],
): ComputedBookLevel[] {
  // A copy, because turning round and filling change the array in place.
  const rows = [...levels];
  if (side === SIDE.SELL) rows.reverse();
  // Filling comes after the turn, so the empty rows stand at the end on both sides: asks 101, 102,
  // 103 become 103, 102, 101 and 17 fillers. A side with more than 20 levels is not cut.
  while (rows.length < ROWS_SHOWN) rows.push(FILLER);
  return rows;
}

const shaped = (side: string, newBook: Levels, { depth, hideDepth, tickSize }: BookOptions) =>
  sortedOrderbookData(
    side,
    getComputedOrderbookData({
      newBook,
      side,
      selectedPriceClubbingValue: depth,
      hideDepth,
      tickSize,
    }),
  );

export const getL2OrderBookAsksData = (sellLevels: Levels, options: BookOptions) =>
  shaped(SIDE.SELL, sellLevels, options);

export const getL2OrderBookBidsData = (buyLevels: Levels, options: BookOptions) =>
  shaped(SIDE.BUY, buyLevels, options);

export const getOrderBookBySide = (sellLevels: Levels, buyLevels: Levels, options: SideOptions) =>
  options.side === SIDE.BUY
    ? getL2OrderBookBidsData(buyLevels, options)
    : getL2OrderBookAsksData(sellLevels, options);

/** The side that an order fills against. */
export const getReversedSideOrderBook = (
  sellLevels: Levels,
  buyLevels: Levels,
  options: SideOptions,
) =>
  options.side === SIDE.SELL
    ? getL2OrderBookBidsData(buyLevels, options)
    : getL2OrderBookAsksData(sellLevels, options);

/**
 * Agrees with getReversedSideOrderBook when the asks are passed first and the bids second.
 */
export const getReversedSideComputedOrderBook = <Book>(first: Book, second: Book, side: string) =>
  side === SIDE.SELL ? second : first;
