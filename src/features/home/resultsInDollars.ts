import { groupBy } from 'es-toolkit/array/groupBy';
import {
  type AssetSymbolLookup,
  getBalanceUnrealizedPnl,
  getTotalUnrealizedPnl,
  type MarkPriceLookup,
} from '@/calculations/positions/unrealizedPnl';
import type { PositionWithProduct } from '@/calculations/records';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';

interface OpenPositions {
  positions: readonly PositionWithProduct[];
  getAssetSymbolById: AssetSymbolLookup;
  getMarkPriceObjectFromSocketByProductId: MarkPriceLookup;
  isMarkPriceAvailable: boolean;
  /** In USD; 0 while it is unknown. */
  priceOf: (coin: string) => number;
}

/** The results of open positions in USD. Each has its result in the asset in which its contract settles. */
export function resultsInDollars({
  positions,
  getAssetSymbolById,
  priceOf,
  ...prices
}: OpenPositions) {
  const byAsset = groupBy(
    positions,
    ({ product }) => getAssetSymbolById(product?.settling_asset_id ?? 0) ?? VANILLA_SETTLING_ASSET,
  );
  let totalUnrealizedPnl: number | undefined = 0;
  let gainedInCoins = 0;
  for (const [asset, settled] of Object.entries(byAsset)) {
    const isCoin = asset !== VANILLA_SETTLING_ASSET;
    const price = isCoin ? priceOf(asset) : 1;
    const { totalUpnl = 0 } = getTotalUnrealizedPnl({ positions: settled, ...prices });
    if (totalUpnl !== 0 && price === 0) totalUnrealizedPnl = undefined;
    else if (totalUnrealizedPnl !== undefined) totalUnrealizedPnl += totalUpnl * price;

    if (!isCoin) continue;
    const gained = getBalanceUnrealizedPnl({
      balanceAssetSymbol: asset,
      getAssetSymbolById,
      // A portfolio holds what settles in USD. Whatever its mode, a coin's position is valued by itself.
      openPositions: settled.map((position) => ({ ...position, margin_mode: undefined })),
      ...prices,
    });
    gainedInCoins += (gained ?? 0) * price;
  }
  return {
    /** Absent while a coin has no price: left out, it could hide a loss. */
    totalUnrealizedPnl,
    /** What the wallets of coins would gain if all positions were closed now. */
    gainedInCoins,
  };
}
