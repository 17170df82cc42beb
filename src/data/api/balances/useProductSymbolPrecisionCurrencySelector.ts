/*
 * Gathers what an order form needs to know of a contract, in two steps: the product gives the ids
 * of its currencies, and the asset list gives their symbols and decimals. The two load apart, so
 * the result may be filled in part at first and completes on later draws.
 */
import { useProductsRedactedQuery } from '../products/useProductsRedactedQuery';
import { useProductsSelector } from '../products/useProductsSelector';
import { useAssetsSelector } from './useAssetsSelector';

/** A contract's currencies and their decimals; what is not known yet is absent or no number. */
export function useProductSymbolPrecisionCurrencySelector(productId: number) {
  const { getProductById } = useProductsSelector();
  // Draws again once the catalogue arrives or changes.
  useProductsRedactedQuery({ enabled: false });
  const { getAssetSymbolPrecision } = useAssetsSelector();

  const product = getProductById(productId);
  // A product may lack one of these ids. The lookup then finds no asset, and the symbol stays
  // `undefined`.
  const underlying = getAssetSymbolPrecision(product?.underlying_asset_id);
  const quoting = getAssetSymbolPrecision(product?.quoting_asset_id);
  const settling = getAssetSymbolPrecision(product?.settling_asset_id);

  // `Number(undefined)` is NaN, which `??` does not catch, so callers must test the decimals for
  // NaN before they round with them.
  return {
    contractType: product?.contract_type,
    contractUnitCurrency: product?.contract_unit_currency,
    notionalType: product?.notional_type,
    tickSize: product?.tick_size,
    underlyingAssetSymbol: underlying.symbol,
    quotingAssetSymbol: quoting.symbol,
    settlingAssetSymbol: settling.symbol,
    underlyingAssetPrecision: Number(underlying.precision),
    quotingAssetPrecision: Number(quoting.precision),
    settlingAssetPrecision: Number(settling.precision),
    underlyingAssetMinPrecision: Number(underlying.minPrecision),
    quotingAssetMinPrecision: Number(quoting.minPrecision),
    settlingAssetMinPrecision: Number(settling.minPrecision),
  };
}
