/** Views of products, balances, settings and the user, for screens that show no market data. */
export { useAssetsSelector } from '@app/api/balances/useAssetsSelector';
export { useBalancesSelectors } from '@app/api/balances/useBalancesSelectors';
export { useProductSymbolPrecisionCurrencySelector } from '@app/api/balances/useProductSymbolPrecisionCurrencySelector';
export { useProductsSelector } from '@app/api/products/useProductsSelector';
export { useCombinedProfileSelector } from '@app/api/profile/useCombinedProfileSelector';
export { usePreferencesSelectors } from '@app/api/profile/usePreferencesSelectors';
export { useSettingsSelectors } from '@app/api/settings/useSettingsSelectors';
export { useSpotIndexSelectors } from '@app/api/settings/useSpotIndexSelectors';
