/*
 * Indexes option products by underlying symbol, then expiry, then strike, so that the call and put
 * of one strike can be read together. One pass over the products creates missing entries and fills
 * their slots; a second puts the strikes in order. Symbols and open interest come from the
 * caller's two lookups.
 */
import { getUnixTimestamp } from '../dates/dateTime';
import { type Numeric, numberOf } from '../numeric';
import { isCallOption, isPutOption } from '../products/instruments';
import type { Product } from '../records';

/** The options of an underlying, by settlement time in seconds since the epoch. */
export type OptionsProductsMap = Map<string, Map<number, OptionsExpiryEntry>>;

export interface OptionsExpiryEntry {
  /** Distinct strikes, ascending */
  strikePrices: number[];
  /** Open interest of the product that brought each strike, in the order of arrival */
  callOiValues: Numeric[];
  putOiValues: Numeric[];
  [strike: number]: { callOptions?: Product; putOptions?: Product };
}

export function createOptionsProductsMap(
  products: readonly Product[],
  getAssetSymbol: (assetId: number | undefined) => string | undefined,
  getOpenInterest: (productId: number) => Numeric | undefined,
): OptionsProductsMap {
  const bySymbol: OptionsProductsMap = new Map();
  for (const product of products) {
    const symbol = getAssetSymbol(product.underlying_asset_id);
    // A product without a known symbol or a settlement time has no key to be stored under and is
    // left out.
    if (!symbol || !product.settlement_time) continue;

    const entry = expiryEntry(bySymbol, symbol, getUnixTimestamp(product.settlement_time));
    const strike = numberOf(product.strike_price);
    let slot = entry[strike];
    // Only the first product of a strike adds to the lists, which keeps the strikes distinct when
    // its counterpart follows.
    if (!slot) {
      slot = {};
      entry[strike] = slot;
      entry.strikePrices.push(strike);
      const openInterest = getOpenInterest(product.id) ?? 0;
      entry.callOiValues.push(openInterest);
      entry.putOiValues.push(openInterest);
    }
    if (isCallOption(product.contract_type)) slot.callOptions = product;
    if (isPutOption(product.contract_type)) slot.putOptions = product;
  }
  // Sorting waits until all products are in. The open interest lists are not moved along, so an
  // index into them need not match the same index here.
  for (const byExpiry of bySymbol.values()) {
    for (const { strikePrices } of byExpiry.values()) strikePrices.sort((a, b) => a - b);
  }
  return bySymbol;
}

/**
 * Stores whatever level is missing, so the caller can write straight into the returned entry.
 */
function expiryEntry(bySymbol: OptionsProductsMap, symbol: string, expiry: number) {
  const byExpiry = bySymbol.get(symbol) ?? new Map<number, OptionsExpiryEntry>();
  bySymbol.set(symbol, byExpiry);
  const entry = byExpiry.get(expiry) ?? { strikePrices: [], callOiValues: [], putOiValues: [] };
  byExpiry.set(expiry, entry);
  return entry;
}
