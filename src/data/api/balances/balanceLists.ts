/*
 * Shapes wallet balances into the lists that screens show: filtered and sorted wallets, balances
 * joined with their asset, and spot products joined with what the user holds. The functions keep
 * no state and build new arrays, so the rows passed in stay unchanged. Lookups and sort priorities
 * come from the caller.
 */
import type { Numeric } from '@/calculations/numeric';
import { spotSymbolCreator } from '@/calculations/products/productSymbols';
import type { Asset, BalanceWithAsset, Product, WalletBalance } from '@/calculations/records';
import { sortBy } from '@/calculations/values/lists';
import { VANILLA_SETTLING_ASSET_INR } from '@/config/environment/appConstants';
import { ENABLED_WALLETS } from '@/config/values/enabledWallets';

/** A balance of the spot wallet, with the index that prices it in INR. */
export interface SpotProductBalance {
  assetId: number;
  assetSymbol: string;
  balance: Numeric;
  index: string;
  productId: number;
  spotIndexId: 0;
  symbol: string;
}

const SHOWN_WALLETS: readonly string[] = ENABLED_WALLETS;

/** The wallets to show, in display order: for "USD" that wallet alone, for any other asset all. */
export function createAllBalancesData(
  rows: readonly WalletBalance[],
  vanillaSettlingAsset: string,
  getSortPriorityBySymbol: (symbol: string) => number,
): WalletBalance[] {
  // A wallet outside `ENABLED_WALLETS` is dropped whatever the settling asset, so "USD" can also
  // give an empty list.
  const shown = rows.filter(
    ({ asset_symbol: symbol }) =>
      SHOWN_WALLETS.includes(symbol) && (vanillaSettlingAsset !== 'USD' || symbol === 'USD'),
  );
  return sortBy(shown, (row) => getSortPriorityBySymbol(row.asset_symbol));
}

/**
 * Keeps every balance: where the lookup finds no asset, `asset` is undefined and readers must
 * allow for it.
 */
export const createBalanceWithAssetArray = (
  balances: readonly WalletBalance[],
  getAssetDetailsById: (id: number) => Asset | undefined,
): BalanceWithAsset[] =>
  balances.map((row) => ({ ...row, asset: getAssetDetailsById(row.asset_id) }));

/** One entry for each spot product of a held asset, and rupees last. */
export function createSpotProductsWithBalances(
  balances: readonly WalletBalance[],
  spotProducts: readonly Product[],
): SpotProductBalance[] {
  // Keyed by asset for the join below. If two rows have the same asset, the later one wins.
  const byAssetId = new Map(balances.map((row) => [row.asset_id, row]));

  // The order is that of `spotProducts`. An asset with two spot products gives two entries with
  // the same balance, and a product whose asset is not held gives none.
  const coins = spotProducts.flatMap(({ id, symbol, underlying_asset_id: assetId }) => {
    const row = assetId === undefined ? undefined : byAssetId.get(assetId);
    if (!row) return [];
    const index = spotSymbolCreator(row.asset_symbol, VANILLA_SETTLING_ASSET_INR);
    return [spotEntry(row, { index, productId: id, symbol })];
  });
  // Rupees are the currency of the prices here, so they get fixed values in place of a product: id
  // 0 and "INR" as symbol and index.
  const rupees = balances
    .filter((row) => row.asset_symbol === VANILLA_SETTLING_ASSET_INR)
    .map((row) => spotEntry(row, { index: 'INR', productId: 0, symbol: 'INR' }));

  return [...coins, ...rupees];
}

const spotEntry = (
  { asset_id: assetId, asset_symbol: assetSymbol, balance }: WalletBalance,
  product: Pick<SpotProductBalance, 'index' | 'productId' | 'symbol'>,
): SpotProductBalance => ({ assetId, assetSymbol, balance, spotIndexId: 0, ...product });
