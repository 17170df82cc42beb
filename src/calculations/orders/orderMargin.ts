import { SIDE } from '@/config/constants/trading';
import { type Numeric, numberOf } from '../numeric';
import {
  isFutures,
  isNotionalInverse,
  isOptions,
  isOptionsCombos,
  isSpreads,
} from '../products/instruments';
import type { ContractTerms, OptionLeg } from '../records';
import {
  calculateFuturesMargin,
  calculateOptionsCombosMargin,
  calculateOptionsMargin,
  calculateSpreadsMargin,
} from './contractMargin';

/** An order of the product that still waits to be filled. */
interface OpenOrder {
  limit_price?: Numeric | null;
  unfilled_size?: Numeric | null;
  reduce_only?: boolean;
}

export interface OpenOrders {
  buy?: readonly OpenOrder[];
  sell?: readonly OpenOrder[];
}

interface PieceInput extends ContractTerms {
  /** In contracts. */
  size?: Numeric | null;
  side?: string | null;
  leverage?: Numeric | null;
  limitPrice?: Numeric | null;
  /** For options the impact price of the order book, else the live mark price. */
  markPrice?: Numeric | null;
  spotPrice?: Numeric | null;
  productSpecLegs?: readonly OptionLeg[] | null;
  productSpecImCashFlow?: Numeric | null;
}

interface OrderMarginInput extends PieceInput {
  /** The newest first. An order about to be placed already stands in the list of its side. */
  openOrders: OpenOrders;
  /** Above 0 long, below 0 short. */
  openPositionSize?: Numeric | null;
}

/** A part of the open orders that needs margin once: a buy and a sell cannot both cost it. */
interface Piece {
  buyLimitPrice: number;
  sellLimitPrice: number;
  size: number;
}

/** The margin that all open orders of a product block together, the new one included. */
export function calculatePlaceOrderMargin(input: OrderMarginInput): number {
  const position = numberOf(input.openPositionSize);
  if (position === 0) return estimateMargin(input);
  const closingSide = position > 0 ? SIDE.SELL : SIDE.BUY;
  const closingOrders = input.openOrders[closingSide] ?? [];
  return estimateMargin({
    ...input,
    openOrders: {
      ...input.openOrders,
      [closingSide]: dropCoveredOrders(closingOrders, Math.abs(position)),
    },
  });
}

/**
 * Orders that only close the position need no margin. One that closes more keeps its whole size,
 * unless the exchange will cut it.
 */
function dropCoveredOrders(orders: readonly OpenOrder[], positionSize: number): OpenOrder[] {
  let uncovered = positionSize;
  let covered = 0;
  for (const order of orders) {
    const size = numberOf(order.unfilled_size);
    if (size > uncovered) break;
    uncovered -= size;
    covered += 1;
  }
  return orders.slice(covered).filter(({ reduce_only }) => !reduce_only);
}

/** The margins of all buys and sells, each pair of them counted once. */
export const estimateMargin = (input: OrderMarginInput): number =>
  pairOrders(input.openOrders).reduce(
    (sum, piece) => sum + calculateMargin({ ...input, ...sideAndPrice(input, piece) }),
    0,
  );

function pairOrders({ buy, sell }: OpenOrders): Piece[] {
  const buys = (buy ?? []).map(toPart);
  const sells = (sell ?? []).map(toPart);
  const pieces: Piece[] = [];
  let bought = buys.shift();
  let sold = sells.shift();
  while (bought && sold) {
    const size = Math.min(bought.size, sold.size);
    pieces.push({ buyLimitPrice: bought.price, sellLimitPrice: sold.price, size });
    bought = size < bought.size ? { ...bought, size: bought.size - size } : buys.shift();
    sold = size < sold.size ? { ...sold, size: sold.size - size } : sells.shift();
  }
  for (const { price, size } of bought ? [bought, ...buys] : []) {
    pieces.push({ buyLimitPrice: price, sellLimitPrice: 0, size });
  }
  for (const { price, size } of sold ? [sold, ...sells] : []) {
    pieces.push({ buyLimitPrice: 0, sellLimitPrice: price, size });
  }
  return pieces;
}

const toPart = (order: OpenOrder) => ({
  price: numberOf(order.limit_price),
  size: numberOf(order.unfilled_size),
});

/** Inverse contracts cost more at the lower price, the buy's; all others at the sell's. */
function sideAndPrice(
  { contractType, notionalType }: ContractTerms,
  { buyLimitPrice, sellLimitPrice, size }: Piece,
) {
  if (isOptions(contractType)) {
    const side = sellLimitPrice === 0 ? SIDE.BUY : SIDE.SELL;
    return { side, limitPrice: sellLimitPrice || buyLimitPrice, size };
  }
  return isNotionalInverse(notionalType) && !isSpreads(contractType)
    ? { side: SIDE.BUY, limitPrice: buyLimitPrice || sellLimitPrice, size }
    : { side: SIDE.SELL, limitPrice: sellLimitPrice || buyLimitPrice, size };
}

/** The margin of one piece, by the formula of its family. */
export function calculateMargin(piece: PieceInput): number {
  const { contractType } = piece;
  if (isOptionsCombos(contractType)) return calculateOptionsCombosMargin(piece);
  if (isOptions(contractType)) return calculateOptionsMargin(piece);
  if (isFutures(contractType)) return calculateFuturesMargin(piece);
  return calculateSpreadsMargin(piece);
}
