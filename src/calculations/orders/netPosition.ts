import { type Numeric, numberOf } from '../numeric';
import { isNotionalVanilla } from '../products/instruments';

/** An open position: `size` counts contracts, above 0 long and below 0 short. */
export interface CurrentPosition {
  entry_price?: Numeric | null;
  margin?: Numeric | null;
  size?: Numeric | null;
}

/** An order about to be placed: `size` counts contracts and is below 0 for a sell. */
export interface NewOrder {
  margin?: Numeric | null;
  price?: Numeric | null;
  size?: Numeric | null;
}

export interface ResultingPosition {
  entryPrice: number;
  netMargin: number;
  netPosition: number;
}

interface Entry {
  price: number;
  margin: number;
  size: number;
}

/** The position that is held once the order has filled. */
export function calculateNetPositionAndMargin(
  notionalType: string | null | undefined,
  currentPosition: CurrentPosition,
  newOrder: NewOrder,
): ResultingPosition {
  const position = {
    price: numberOf(currentPosition.entry_price),
    margin: numberOf(currentPosition.margin),
    size: numberOf(currentPosition.size),
  };
  const order = {
    price: numberOf(newOrder.price),
    margin: numberOf(newOrder.margin),
    size: numberOf(newOrder.size),
  };
  if (position.size * order.size < 0) return calculateNetPositionVariables(position, order);
  const calculateMean = isNotionalVanilla(notionalType)
    ? calculateWeightedMean
    : calculateHarmonicMean;
  return {
    entryPrice: calculateMean(position, order),
    netMargin: position.margin + order.margin,
    netPosition: position.size + order.size,
  };
}

/**
 * Opposite directions: the larger side gives its price and the share of its margin that stays open.
 * A partial close keeps the entry price; a reversal, like an exact close, takes the order's price.
 */
function calculateNetPositionVariables(position: Entry, order: Entry): ResultingPosition {
  const larger = Math.abs(position.size) > Math.abs(order.size) ? position : order;
  const netPosition = position.size + order.size;
  return {
    entryPrice: larger.price,
    netMargin: (larger.margin * netPosition) / larger.size,
    netPosition,
  };
}

const calculateWeightedMean = (a: Entry, b: Entry) =>
  (a.size * a.price + b.size * b.price) / (a.size + b.size);

const calculateHarmonicMean = (a: Entry, b: Entry) =>
  (a.size + b.size) / (sizeOverPrice(a) + sizeOverPrice(b));

/** No position weighs nothing, whatever entry price comes with it. */
const sizeOverPrice = ({ size, price }: Entry) => (size === 0 ? 0 : size / price);
