/*
 * Turns the cached asset list into lookups by id and by symbol. They are rebuilt when the query's
 * data changes and otherwise stay the same functions, so callers can name them as memo
 * dependencies.
 */
import { useMemo } from 'react';
import type { Asset } from '@/calculations/records';
import { useAssetsQuery } from './useAssetsQuery';

const NO_ASSETS: readonly Asset[] = [];

/** Looks up coins and currencies. */
export function useAssetsSelector() {
  const { data, isLoading } = useAssetsQuery();
  const lookups = useMemo(() => assetLookups(data?.result ?? NO_ASSETS), [data]);
  return { ...lookups, isLoading };
}

function assetLookups(assets: readonly Asset[]) {
  const getAssetDetailsById = (id: number | undefined) => assets.find((asset) => asset.id === id);

  return {
    getAssetDetailsById,
    getAssetSymbolById: (id: number | undefined) => getAssetDetailsById(id)?.symbol,
    // The three fields are `undefined` while the asset is not known.
    getAssetSymbolPrecision(id: number | undefined) {
      const asset = getAssetDetailsById(id);
      return {
        minPrecision: asset?.minimum_precision,
        precision: asset?.precision,
        symbol: asset?.symbol,
      };
    },
    // An unknown symbol and an asset without a priority both give 0.
    getSortPriorityBySymbol: (symbol: string) =>
      assets.find((asset) => asset.symbol === symbol)?.sort_priority ?? 0,
  };
}
