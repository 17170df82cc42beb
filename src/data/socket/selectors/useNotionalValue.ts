/*
 * Gathers the terms of a contract from its product, looks up its two assets by id and leaves the
 * arithmetic to `calculateOpenPositionValue`. The hook returns a plain function, so a screen calls
 * it once and can then value many positions.
 */
import { type Numeric, numberOf } from '@/calculations/numeric';
import { calculateOpenPositionValue } from '@/calculations/positions/positionValue';
import type { Product } from '@/calculations/records';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';

interface PositionTerms {
  product?: Product;
  size?: Numeric | null;
  entryPrice?: Numeric | null;
}

/** What a position on a product is worth, in the asset in which it is shown. */
export function useNotionalValue() {
  const { getAssetSymbolPrecision } = useAssetsSelector();
  // Without a product its terms and both asset ids are passed on as undefined; `entryPrice` goes
  // through unconverted.
  return ({ product, size, entryPrice }: PositionTerms) =>
    calculateOpenPositionValue({
      contractType: product?.contract_type,
      contractUnitCurrency: product?.contract_unit_currency,
      contractValue: numberOf(product?.contract_value),
      notionalType: product?.notional_type,
      tickSize: product?.tick_size,
      settlingAsset: getAssetSymbolPrecision(product?.settling_asset_id),
      underlyingAsset: getAssetSymbolPrecision(product?.underlying_asset_id),
      size: numberOf(size),
      entryPrice,
    });
}
