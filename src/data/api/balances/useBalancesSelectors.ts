/*
 * Joins the cached balances with assets and spot products into lists, lookups and the account's
 * equity. `allBalances` comes first and the other lists and the row lookups derive from it, so a
 * wallet it leaves out is missing from them too. Balances and products are merely watched here:
 * some other component must mount the queries that fetch them.
 */
import { keyBy } from 'es-toolkit/array/keyBy';
import { useMemo } from 'react';
import { numberOf } from '@/calculations/numeric';
import type { WalletBalance } from '@/calculations/records';
import { EMPTY_OBJ } from '@/calculations/values/empty';
import { useProductsRedactedQuery } from '../products/useProductsRedactedQuery';
import { useProductsSelector } from '../products/useProductsSelector';
import {
  createAllBalancesData,
  createBalanceWithAssetArray,
  createSpotProductsWithBalances,
} from './balanceLists';
import { useAssetsSelector } from './useAssetsSelector';
import { useBalancesQuery } from './useBalancesQuery';

/**
 * One shared array, because a new `[]` at each draw would change `rows` and make the memos below
 * run again.
 */
const NO_BALANCES: readonly WalletBalance[] = [];

/** The user's wallets. "USD" shows the derivatives account alone, "USDT" every wallet. */
export function useBalancesSelectors({ vanillaSettlingAsset = 'USD' } = {}) {
  const { data, isError, isLoading } = useBalancesQuery();
  const { getAssetDetailsById, getSortPriorityBySymbol } = useAssetsSelector();
  // Stands in while the products query has no data.
  const knownProducts = useProductsSelector();
  // The list of spot products grows in place; only the cached record around it changes with it.
  const { data: products = knownProducts } = useProductsRedactedQuery({ enabled: false });

  const rows = data?.result ?? NO_BALANCES;
  const allBalances = useMemo(
    () => createAllBalancesData(rows, vanillaSettlingAsset, getSortPriorityBySymbol),
    [rows, vanillaSettlingAsset, getSortPriorityBySymbol],
  );
  // Runs again when the assets arrive, since the lookup is then a new function; rows built earlier
  // get their asset that way.
  const balanceWithAsset = useMemo(
    () => createBalanceWithAssetArray(allBalances, getAssetDetailsById),
    [allBalances, getAssetDetailsById],
  );
  // Empty while loading, so readers must expect a symbol to be absent.
  const balancesBySymbol = useMemo(
    (): Readonly<Record<string, WalletBalance>> =>
      isLoading ? EMPTY_OBJ : keyBy(allBalances, (row) => row.asset_symbol),
    [allBalances, isLoading],
  );
  // With `products.spotProducts` as the dependency, additions would go unnoticed, since the array
  // stays the same object.
  const spotProductsWithBalances = useMemo(
    () => createSpotProductsWithBalances(allBalances, products.spotProducts),
    [allBalances, products],
  );

  // Finds nothing for an unknown symbol, and the getters built on it then give `undefined`.
  const rowOf = (symbol: string | undefined) =>
    allBalances.find((row) => row.asset_symbol === symbol);
  const getBalanceBySymbol = (symbol: string | undefined) => rowOf(symbol)?.balance;

  return {
    allBalances,
    balanceWithAsset,
    balancesBySymbol,
    spotProductsWithBalances,
    getAssetIdBySymbol: (symbol: string | undefined) => rowOf(symbol)?.asset_id,
    // Reads the field `available_balance`, unlike the getter by symbol: for a row with balance
    // 2500.456 and 1441.6 available, this one gives 1441.6.
    getAvailableBalanceByAssetId: (assetId: number | undefined) =>
      allBalances.find((row) => row.asset_id === assetId)?.available_balance,
    // The same as the balance: the order form and the KYC steps count on it.
    getAvailableBalanceBySymbol: getBalanceBySymbol,
    getBalanceBySymbol,
    getBlockedMarginBySymbol: (symbol: string | undefined) => rowOf(symbol)?.blocked_margin,
    // A missing row or credit becomes 0, so callers can calculate with the result.
    getTradingFeeCreditBySymbol: (symbol: string | undefined) =>
      numberOf(rowOf(symbol)?.trading_fee_credit),
    getBalanceDetailWithAssetById: (assetId: number | undefined) =>
      balanceWithAsset.find((row) => row.asset_id === assetId),
    getBalanceDetailWithAssetBySymbol: (symbol: string | undefined) =>
      balanceWithAsset.find((row) => row.asset_symbol === symbol),
    netEquity: numberOf(data?.meta?.net_equity),
    roboTradingNetEquity: numberOf(data?.meta?.robo_trading_equity),
    isError,
    isLoading,
  };
}
