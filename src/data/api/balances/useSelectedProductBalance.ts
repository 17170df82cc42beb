/*
 * Finds the asset that pays for an order and gives the user's balance of it, raw and ready to
 * show. Contract type, side and margin mode choose the symbol; the symbol finds the wallet, and
 * the wallet's asset id finds the decimals for rounding.
 */
import { numberCommaSeparator } from '@/calculations/format/numberFormat';
import { toFixed } from '@/calculations/format/precision';
import { isCrossMarginMode } from '@/calculations/orders/marginModes';
import { isSpot } from '@/calculations/products/instruments';
import { assetPrecision } from '@/calculations/products/productSymbols';
import { SIDE } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useCombinedProfileSelector } from '../profile/useCombinedProfileSelector';
import { useAssetsSelector } from './useAssetsSelector';
import { useBalancesSelectors } from './useBalancesSelectors';
import { useProductSymbolPrecisionCurrencySelector } from './useProductSymbolPrecisionCurrencySelector';

/** The wallet that an order on the product draws on. */
export function useSelectedProductBalance(productId: number, side: string) {
  const product = useProductSymbolPrecisionCurrencySelector(productId);
  const { activeMarginMode } = useCombinedProfileSelector();
  const { getAssetSymbolPrecision } = useAssetsSelector();
  // Inverse and spot orders draw on wallets that the short list leaves out.
  const { allBalances, getAssetIdBySymbol, getAvailableBalanceBySymbol, isError, isLoading } =
    useBalancesSelectors({ vanillaSettlingAsset: 'USDT' });

  // `drawnAsset` is declared below the `return` and hoisted, but it reads `product` and
  // `activeMarginMode`, so it must be called after both are set.
  const balanceSymbol = drawnAsset();
  const productBalance = getAvailableBalanceBySymbol(balanceSymbol);
  // A USD balance of 2500.456 is cut to 2 decimals as '2500.46' and then shown as '2,500.46'.
  // Without a balance the text is '0.00', whatever the asset.
  const roundedBalance = productBalance
    ? toFixed(productBalance, decimalsOf(getAssetIdBySymbol(balanceSymbol)))
    : '0.00';

  return {
    balanceSymbol,
    // A first answer that failed is asked for again. Until then nobody knows what the user has.
    isLoading: isLoading || (isError && allBalances.length === 0),
    productBalance,
    roundedBalance,
    roundedFormattedBalance: numberCommaSeparator(roundedBalance),
  };

  function drawnAsset() {
    // Spot comes first because the margin mode has no say there. Any side other than buy counts as
    // a sale and draws on the underlying coin.
    if (isSpot(product.contractType)) {
      return side === SIDE.BUY ? product.quotingAssetSymbol : product.underlyingAssetSymbol;
    }
    // BTCUSD settles in BTC: isolated margin draws on BTC, cross margin on the one common asset.
    return isCrossMarginMode(activeMarginMode)
      ? VANILLA_SETTLING_ASSET
      : product.settlingAssetSymbol;
  }

  function decimalsOf(assetId: number | undefined) {
    const { minPrecision, precision, symbol } = getAssetSymbolPrecision(assetId);
    // Falls back to 2 decimals when no precision is found.
    return Number(assetPrecision({ minimum_precision: minPrecision, precision, symbol }) ?? 2);
  }
}
