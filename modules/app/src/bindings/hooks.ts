/** The general hooks of the client, as features take them. */
export { useSelectedProductBalance } from '@app/api/balances/useSelectedProductBalance';
export { useOnlineManager } from '@app/api/cache/useOnlineManager';
export { useRefreshByUser } from '@app/api/cache/useRefreshByUser';
export { useAppState, useAppState as useRefreshOnFocus } from '@app/api/device/useAppState';
export { useDeviceDetails } from '@app/api/device/useDeviceDetails';
export { useSetDeviceDetails } from '@app/api/device/useSetDeviceDetails';
export { useAuthToken } from '@app/api/environment/useAuthToken';
export { useLocalStorage } from '@app/api/environment/useLocalStorage';
export { useFavorite } from '@app/api/profile/useFavorite';
export { useAuthTokenRefresher } from '@app/api/session/useAuthTokenRefresher';
export { useUserDetails } from '@app/api/session/useUserDetails';
export { useInitialAppLoadQueries, useInitialAuthenticatedQueries } from '@app/api/startQueries';
export { useMixpanelUserIdentify, useTrackMixPanelEvent } from '@app/config/reporting/analytics';
export { useEvent } from '@app/design-system/screen/EventProvider';
export { useAppStateWithFocusEffect } from '@app/design-system/screen/useAppStateWithFocusEffect';
export {
  useFocusInteraction,
  useInteractionEffect,
} from '@app/design-system/screen/useFocusInteraction';
export { useFocusNotifyOnChangeProps } from '@app/design-system/screen/useFocusNotifyOnChangeProps';
export { useLanguageSwitch } from '@app/design-system/screen/useLanguageSwitch';
export { useSplashScreen } from '@app/design-system/screen/useSplashScreen';
export { useThemeProvider } from '@app/design-system/theme/ThemeProvider';
export { useGlobalErrorToasts } from '@app/design-system/toasts/useGlobalErrorToasts';
export { useOrderApisToasts } from '@app/design-system/toasts/useOrderApisToasts';
export { useToast } from '@app/design-system/toasts/useToast';
export { usePositionsWithProductData } from '@app/socket/account/usePositionsWithProductData';
export { usePrivateChannelActions as usePrivateSocketChannelActions } from '@app/socket/account/usePrivateChannelActions';
export { useSpotPriceFromSocketByProductId as useSpotPriceFromProductId } from '@app/socket/selectors/useSpotPriceFromSocketByProductId';
export { useSpotPriceFromSocketBySymbol } from '@app/socket/selectors/useSpotPriceFromSocketBySymbol';
export { useUSDTConversion } from '@app/socket/selectors/useUSDTConversion';
export { useNotificationPermission } from '@shell/services/push/useNotificationPermission';
export { useVersionCheck } from '@shell/status/update-prompt/useVersionCheck';
