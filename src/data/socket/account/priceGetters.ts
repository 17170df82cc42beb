/*
 * Looks up mark prices by product id and spot prices by symbol in the maps it is given. A missing
 * map or entry does not throw; each function has its own answer for an unknown price.
 */
import { cropAfterDecimals } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { spotSymbolCreator } from '@/calculations/products/productSymbols';
import type { MarkPrice } from '@/calculations/records';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';

type MarkPrices = Readonly<Record<number, MarkPrice>> | null | undefined;
type SpotPrices = Readonly<Record<string, string>> | null | undefined;

/** 0 while it is unknown. */
export function getMarkPriceByProductId(markPrices: MarkPrices, productId: number): Numeric {
  const price = markPrices?.[productId]?.mark_price;
  return numberOf(price) === 0 ? 0 : cropAfterDecimals(price);
}

/**
 * Hands out the whole record in the caller's own type, or undefined while there is none.
 */
export const getMarkPriceObjectFromSocketByProductId = <Price extends MarkPrice>(
  markPrices: Readonly<Record<number, Price>> | null | undefined,
  productId: number,
): Price | undefined => markPrices?.[productId];

/** The price of a currency in the settling asset; "" while it is unknown. */
export const getSpotPriceByContractCurrency = (
  spotPrices: SpotPrices,
  currency: string | null | undefined,
): string =>
  currency
    ? getSpotPriceBySpotSymbol(spotPrices, spotSymbolCreator(currency, VANILLA_SETTLING_ASSET))
    : '';

/**
 * A missing symbol, a missing map and a symbol without a price all give the same answer.
 */
export const getSpotPriceBySpotSymbol = (
  spotPrices: SpotPrices,
  spotSymbol: string | null | undefined,
): string => (spotSymbol && spotPrices?.[spotSymbol]) || '';
