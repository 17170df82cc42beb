/*
 * Works out the largest position for the contract on the trade screen at the leverage passed in,
 * and shows it in the settling asset. The product comes from the trade store's id, its assets from
 * the asset selector and the price from the live spot store; the calculation combines them on each
 * render.
 */
import { numberCommaSeparator } from '@/calculations/format/numberFormat';
import { cropAfterDecimals } from '@/calculations/format/precision';
import { maxNotionalAtSelectedLeverage } from '@/calculations/products/payoff';
import { assetPrecision, spotSymbolCreator } from '@/calculations/products/productSymbols';
import { DEFAULT_PRECISION } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useSpotPrice } from '@/data/socket/spot-price/spotPriceStore';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { LegacyText } from '@/design-system/text/LegacyText';

/** The largest position that the exchange allows at the leverage. */
export function MaxNotional({ leverage }: { leverage: number }) {
  const productId = useTradeStore((state) => state.productId);
  const product = useProductsSelector().getProductById(productId);
  const { getAssetSymbolById, getAssetDetailsById } = useAssetsSelector();
  // The empty string keeps the symbol a string while the product or its asset is unknown, since
  // the price hook below has to run on every render.
  const underlying = getAssetSymbolById(product?.underlying_asset_id) ?? '';
  const spotPrice = useSpotPrice(spotSymbolCreator(underlying, VANILLA_SETTLING_ASSET));

  // The amount is cropped to this asset's precision and labelled with its symbol; until the asset
  // is known, both are undefined.
  const settlingAsset = getAssetDetailsById(product?.settling_asset_id);
  const notional = maxNotionalAtSelectedLeverage({
    leverage,
    spotPrice,
    contractType: product?.contract_type,
    contractValue: product?.contract_value,
    initialMargin: product?.initial_margin,
    initialMarginScalingFactor: product?.initial_margin_scaling_factor,
    maxLeverageNotional: product?.max_leverage_notional,
    notionalType: product?.notional_type,
    positionSizeLimit: product?.position_size_limit,
    tickSize: product?.tick_size,
  });
  const amount = cropAfterDecimals(notional, settlingAsset && assetPrecision(settlingAsset));
  // Without a spot price the computed amount is not shown; a dash takes its place.
  return (
    <LegacyText color="textPrimary">
      {spotPrice ? numberCommaSeparator(amount, DEFAULT_PRECISION) : '-'} {settlingAsset?.symbol}
    </LegacyText>
  );
}
