/*
 * Gathers what showPortfolioTradeBlockedMessage needs to decide and returns its answer. The margin
 * mode comes from the profile, the enabled portfolios from the settings, and two symbols are
 * looked up from the product id: its settling asset and its spot index. The hook keeps no state of
 * its own.
 */
import { showPortfolioTradeBlockedMessage } from '@/calculations/orders/marginModes';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useSettingsSelectors } from '@/data/api/settings/useSettingsSelectors';
import { useSpotIndicesQuery } from '@/data/api/settings/useSpotIndicesQuery';

/** Whether the account's margin mode rules out orders for the contract. */
export function usePortfolioTradeBlockCheck(contractType: string | undefined, productId: number) {
  const { activeMarginMode } = useCombinedProfileSelector();
  const { enabledPortfolios } = useSettingsSelectors();
  // The selectors of these indices would draw the caller again with every ticker.
  const indices = useSpotIndicesQuery().data?.result;
  const { getAssetSymbolById } = useAssetsSelector();
  const { getAssetIdByProductId, getSpotIndexId } = useProductsSelector();
  // The product knows its index by id while the check wants a symbol, so the id is matched against
  // the fetched list. Until that list arrives, the symbol is passed as undefined.
  const spotIndexId = getSpotIndexId(productId);

  return showPortfolioTradeBlockedMessage({
    contractType,
    enabledPortfolios,
    marginMode: activeMarginMode,
    settlingAssetSymbol: getAssetSymbolById(getAssetIdByProductId(productId, 'settling_asset_id')),
    spotIndexSymbol: indices?.find(({ id }) => id === spotIndexId)?.symbol,
    vanillaSettlingAsset: VANILLA_SETTLING_ASSET,
  });
}
