/** The general hooks of the client, as features take them. */

export { useMixpanelUserIdentify, useTrackMixPanelEvent } from '@/config/reporting/analytics';
export { useSelectedProductBalance } from '@/data/api/balances/useSelectedProductBalance';
export { useOnlineManager } from '@/data/api/cache/useOnlineManager';
export { useRefreshByUser } from '@/data/api/cache/useRefreshByUser';
export { useAppState, useAppState as useRefreshOnFocus } from '@/data/api/device/useAppState';
export { useDeviceDetails } from '@/data/api/device/useDeviceDetails';
export { useSetDeviceDetails } from '@/data/api/device/useSetDeviceDetails';
export { useAuthToken } from '@/data/api/environment/useAuthToken';
export { useLocalStorage } from '@/data/api/environment/useLocalStorage';
export { useFavorite } from '@/data/api/profile/useFavorite';
export { useAuthTokenRefresher } from '@/data/api/session/useAuthTokenRefresher';
export { useUserDetails } from '@/data/api/session/useUserDetails';
export { useInitialAppLoadQueries, useInitialAuthenticatedQueries } from '@/data/api/startQueries';
export { usePositionsWithProductData } from '@/data/socket/account/usePositionsWithProductData';
export { usePrivateChannelActions as usePrivateSocketChannelActions } from '@/data/socket/account/usePrivateChannelActions';
export { useSpotPriceFromSocketByProductId as useSpotPriceFromProductId } from '@/data/socket/selectors/useSpotPriceFromSocketByProductId';
export { useSpotPriceFromSocketBySymbol } from '@/data/socket/selectors/useSpotPriceFromSocketBySymbol';
export { useUSDTConversion } from '@/data/socket/selectors/useUSDTConversion';
export { usePasswordStrengthCheck } from '@/design-system/password/usePasswordStrengthCheck';
export { useEvent } from '@/design-system/screen/EventProvider';
export { useAppStateWithFocusEffect } from '@/design-system/screen/useAppStateWithFocusEffect';
export {
  useFocusInteraction,
  useInteractionEffect,
} from '@/design-system/screen/useFocusInteraction';
export { useFocusNotifyOnChangeProps } from '@/design-system/screen/useFocusNotifyOnChangeProps';
export { useLanguageSwitch } from '@/design-system/screen/useLanguageSwitch';
export { useSplashScreen } from '@/design-system/screen/useSplashScreen';
export { useThemeProvider } from '@/design-system/theme/ThemeProvider';
export { useGlobalErrorToasts } from '@/design-system/toasts/useGlobalErrorToasts';
export { useOrderApisToasts } from '@/design-system/toasts/useOrderApisToasts';
export { useToast } from '@/design-system/toasts/useToast';
export { useAutoDetectMobileOTP } from '@/shell/device/useAutoDetectMobileOTP';
export { useDeveloperOptions } from '@/shell/device/useDeveloperOptions';
export { useNotificationPermission } from '@/shell/services/push/useNotificationPermission';
export { useVersionCheck } from '@/shell/status/update-prompt/useVersionCheck';
