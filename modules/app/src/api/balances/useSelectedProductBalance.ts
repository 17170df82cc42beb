/*
 * Works out which asset an order on a product draws on, and returns its available balance both raw
 * and ready for display. The symbol is settled first, because the balance, the asset id and the
 * number of decimals are all looked up by it. The two helpers stand below the return: as function
 * declarations they are hoisted, and they read the hook's values directly.
 */
import { numberCommaSeparator } from '@app/calculations/format/numberFormat';
import { negativeBalanceCheck } from '@app/calculations/format/precision';
import { isCrossMarginMode } from '@app/calculations/orders/marginModes';
import { isSpot } from '@app/calculations/products/instruments';
import { assetPrecision } from '@app/calculations/products/productSymbols';
import { SIDE } from '@app/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@app/config/environment/appConstants';
import { useCombinedProfileSelector } from '../profile/useCombinedProfileSelector';
import { useAssetsSelector } from './useAssetsSelector';
import { useBalancesSelectors } from './useBalancesSelectors';
import { useProductSymbolPrecisionCurrencySelector } from './useProductSymbolPrecisionCurrencySelector';

/** The wallet that an order on the product draws on. */
export function useSelectedProductBalance(productId: number, side: string) {
  const product = useProductSymbolPrecisionCurrencySelector(productId);
  const { activeMarginMode } = useCombinedProfileSelector();
  const { getAssetSymbolPrecision } = useAssetsSelector();
  const { getAssetIdBySymbol, getAvailableBalanceBySymbol, isLoading } = useBalancesSelectors();

  const balanceSymbol = drawnAsset();
  const productBalance = getAvailableBalanceBySymbol(balanceSymbol);
  // A missing balance or a numeric 0 becomes `0.00` whatever the asset's precision. A text such as
  // `"0"` is truthy and is rounded like other amounts.
  const roundedBalance = productBalance
    ? negativeBalanceCheck(productBalance, decimalsOf(getAssetIdBySymbol(balanceSymbol)))
    : '0.00';

  return {
    balanceSymbol,
    isLoading,
    productBalance,
    roundedBalance,
    roundedFormattedBalance: numberCommaSeparator(roundedBalance),
  };

  // The side matters for spot only: with BTC quoted in USD, a buy draws on USD and a sell on BTC.
  // Elsewhere cross margin overrides the product's own settling asset.
  function drawnAsset() {
    if (isSpot(product.contractType)) {
      return side === SIDE.BUY ? product.quotingAssetSymbol : product.underlyingAssetSymbol;
    }
    return isCrossMarginMode(activeMarginMode)
      ? VANILLA_SETTLING_ASSET
      : product.settlingAssetSymbol;
  }

  // Falls back to two decimals when no precision is found.
  function decimalsOf(assetId: number | undefined) {
    const { minPrecision, precision, symbol } = getAssetSymbolPrecision(assetId);
    return Number(assetPrecision({ minimum_precision: minPrecision, precision, symbol }) ?? 2);
  }
}
