/** Views of products, balances, settings and the user, for screens that show no market data. */
export { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
export { useBalancesSelectors } from '@/data/api/balances/useBalancesSelectors';
export { useProductSymbolPrecisionCurrencySelector } from '@/data/api/balances/useProductSymbolPrecisionCurrencySelector';
export { useProductsSelector } from '@/data/api/products/useProductsSelector';
export { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
export { usePreferencesSelectors } from '@/data/api/profile/usePreferencesSelectors';
export { useSettingsSelectors } from '@/data/api/settings/useSettingsSelectors';
export { useSpotIndexSelectors } from '@/data/api/settings/useSpotIndexSelectors';
