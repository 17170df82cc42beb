// What the web host offers to other rooms.
export { useFcmToken } from '@/shell/device/push-registration/useFcmToken';
export { useDeviceInfo } from '@/shell/device/useDeviceInfo';
export { useIosAppTrackingTransparencyRequest } from '@/shell/device/useIosAppTrackingTransparencyRequest';
export { useNotifyNetwork } from '@/shell/device/useNotifyNetwork';
export { useBackHandler } from '@/shell/navigation/useBackHandler';
export { useWebViewMessage } from './dispatcher/useWebViewMessage';
export { useNativeEvents } from './useNativeEvents';
export { useWebViewNavigation } from './useWebViewNavigation';
