/*
 * Builds the short text that tells what an order will cost in isolated margin mode. Product,
 * settling asset and form fields feed calculatePlaceOrderBuyMargin, which runs inside the mark
 * price selector so that a buy follows the market. A sell skips that calculation and prints the
 * value passed in with the margin. In both cases the label, the asset and, for buys, the leverage
 * come from the same margin object.
 */
import { shallow } from 'zustand/shallow';
import { convertExponentialToDecimal } from '@/calculations/format/precision';
import { calculatePlaceOrderBuyMargin } from '@/calculations/orders/buyOrderMargin';
import { isIsolatedMarginMode } from '@/calculations/orders/marginModes';
import { isOptions } from '@/calculations/products/instruments';
import { assetPrecision } from '@/calculations/products/productSymbols';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import type { OrderMarginInfo } from '../form-store/placeOrderStore';

interface OrderCost {
  isBuyMode: boolean;
  margin: OrderMarginInfo | null;
  productId: number;
}

/** What the order blocks, such as "Margin 12.5 USD"; empty unless each order has a margin of its own. */
export function useOrderCostText({ isBuyMode, margin, productId }: OrderCost): string {
  const { activeMarginMode } = useCombinedProfileSelector();
  const product = useProductsSelector().getProductById(productId);
  const settlingAsset = useAssetsSelector().getAssetDetailsById(product?.settling_asset_id);
  const [limitPrice, placeOrderType, size, isReduceOnly] = usePlaceOrderContext(
    (form) => [form.limit_price, form.placeOrderType, form.size, form.reduce_only] as const,
    shallow,
  );
  // Testing margin here also lets TypeScript treat it as non-null wherever isShown holds, both in
  // the selector and in the return below.
  const isShown = isIsolatedMarginMode(activeMarginMode) && margin !== null;

  // Only a changed amount draws the button again, not each price.
  const buyMargin = useMarkPrice(productId, (markPriceObject) =>
    isShown && isBuyMode
      ? calculatePlaceOrderBuyMargin({
          activeMarginMode,
          contractValue: product?.contract_value,
          isBuyMode,
          isOptionsContract: isOptions(product?.contract_type),
          isReduceOnly,
          leverage: margin.leverage,
          limitPrice,
          markPriceObject,
          notionalType: product?.notional_type,
          placeOrderType,
          precision: settlingAsset && assetPrecision(settlingAsset),
          size,
        })
      : undefined,
  );

  // This return has to stay below the hooks, which must run in every render. When the text is
  // hidden the selector gives undefined for each price, so price ticks cause no redraw.
  if (!isShown) return '';
  const value = convertExponentialToDecimal(isBuyMode ? buyMargin : margin.value);
  return `${margin.label} ${value} ${margin.asset}`;
}
