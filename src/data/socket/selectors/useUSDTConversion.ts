/*
 * Looks up the price of one asset and returns the value of the amount in three forms: as
 * converted, with separators for display, and as a number cut to cents.
 */
import { numberCommaSeparator } from '@/calculations/format/numberFormat';
import { cropAfterDecimals } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { convertBtcToUsd } from '@/calculations/positions/btcConversion';
import { getUSDTSpot } from '@/calculations/positions/equity';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useSpotPriceSocketSelectors } from './useSpotPriceSocketSelectors';

/** The value of an amount of an asset in USD, at the live price. */
export function useUSDTConversion(assetSymbol: string, amount: Numeric) {
  const { getSpotPriceFromSocketBySymbol } = useSpotPriceSocketSelectors();
  const price = getUSDTSpot({
    getSpotPriceFromSocketBySymbol,
    assetSymbol,
    vanillaSettlingAsset: VANILLA_SETTLING_ASSET,
  });
  // Works for any asset despite the name, because `price` is that of `assetSymbol`. For instance,
  // 0.001 at 2499.5 is 2.4995, which `usdtValue` cuts to 2.49.
  const btcToUsdValue = convertBtcToUsd(amount, price);
  return {
    btcToUsdValue,
    formattedBtcToUsdValue: numberCommaSeparator(btcToUsdValue),
    usdtValue: Number(cropAfterDecimals(price * numberOf(amount), 2)),
  };
}
