/*
 * Pure functions that pick and reshape the account's orders and positions for display. Callers
 * pass in the lists, and a `ProductLookup` where details of the contract are needed, so nothing
 * here reads a store. Missing positions count as an empty list, and the inputs are never changed.
 * Several functions are exported under a second name that points to the same code.
 */
import { compact } from 'es-toolkit/array/compact';
import { decimalMultiplication } from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import { isOptions } from '@/calculations/products/instruments';
import type { Order, Position, PositionWithProduct, Product } from '@/calculations/records';
import { SIDE } from '@/config/constants/trading';

/** Looks a contract up in the catalogue. */
export type ProductLookup = (productId: number) => Product | undefined;
/**
 * Null and undefined are allowed so that callers can pass a list that has not arrived yet.
 */
type Positions = readonly Position[] | null | undefined;

export interface OrdersBySide {
  buy: Order[];
  sell: Order[];
}

/** What the options chain shows of a position. */
export interface OptionPosition {
  /** Of the product. */
  id: number;
  contract_type: string;
  is_long: boolean;
  /** In units of the underlying, never below 0. */
  position_value: number;
}

/**
 * The symbol must match exactly, and each side keeps the order of the input. Without a match both
 * lists are empty, never undefined.
 */
export function openOrderBySymbolPredicate(orders: readonly Order[], symbol: string): OrdersBySide {
  const ofSide = (wanted: string) =>
    orders.filter(({ product_symbol, side }) => product_symbol === symbol && side === wanted);
  return { buy: ofSide(SIDE.BUY), sell: ofSide(SIDE.SELL) };
}

/**
 * Positions without a symbol are dropped; a symbol that occurs twice stays twice.
 */
export const openPositionsFilterPredicate = (positions: Positions): string[] =>
  compact((positions ?? []).map(({ product_symbol }) => product_symbol));

/**
 * A position whose contract is not in the catalogue stays in the list, with `product` undefined.
 */
export const positionsWithProductDataPredicate = (
  positions: Positions,
  getProductById: ProductLookup,
): PositionWithProduct[] =>
  (positions ?? []).map((position) => ({
    ...position,
    product: getProductById(position.product_id),
  }));

/** Positions on options; turbo options are not among them. */
export const positionsWithOptionsDataPredicate = (
  positions: Positions,
  getProductById: ProductLookup,
): OptionPosition[] =>
  (positions ?? []).flatMap((position) => {
    const product = getProductById(position.product_id);
    // An empty array makes `flatMap` leave the position out, so unknown contracts vanish here,
    // unlike in `positionsWithProductDataPredicate`.
    if (!product || !isOptions(product.contract_type)) return [];
    const size = numberOf(position.size);
    // The sign of the size becomes `is_long` and only its amount enters the value: size -3 at a
    // contract value of 0.001 gives false and 0.003.
    return {
      id: product.id,
      contract_type: product.contract_type,
      is_long: size > 0,
      position_value: decimalMultiplication(Math.abs(size), numberOf(product.contract_value)),
    };
  });

/**
 * Both names run the same filter, which does not look at the order type. Whether limit or
 * conditional orders come out depends on the list passed in.
 */
export const getLimitOrdersBySymbol = openOrderBySymbolPredicate;
export const getConditionalOrdersBySymbol = openOrderBySymbolPredicate;
export const getOpenPositionSymbols = openPositionsFilterPredicate;
export const getOpenPositionsWithProductData = positionsWithProductDataPredicate;
export const getPositionsOptionsData = positionsWithOptionsDataPredicate;

/**
 * `compact` removes unknown products and missing ids, and would also remove an id of 0. Positions
 * that share an index give its id repeatedly.
 */
export const getSpotIndexIdsOfOpenPositions = (
  positions: Positions,
  getProductById: ProductLookup,
): number[] =>
  compact((positions ?? []).map(({ product_id }) => getProductById(product_id)?.spot_index_id));

export const getContractCurrenciesOfOpenPositions = (
  positions: Positions,
  getProductById: ProductLookup,
): string[] =>
  compact(
    (positions ?? []).map(({ product_id }) => getProductById(product_id)?.contract_unit_currency),
  );

export const getProductPositionBySymbol = (
  positions: Positions,
  symbol: string,
): Position | undefined => positions?.find(({ product_symbol }) => product_symbol === symbol);
