// What the hybrid shell reads of the configuration.
export { ANDROID_PERMISSIONS, isDevMode } from '../environment/appConstants';
export {
  isAndroid,
  isIOS,
  PLATFORM,
  SCREEN_HEIGHT,
  SCREEN_WIDTH,
} from '../layout/platformValues';
export { STORAGE_KEYS as NATIVE_STORAGE_KEYS } from '../names/storageKeys';
export { MESSAGE_TYPE, SEND_MESSAGE_TYPE } from './bridgeMessages';
export {
  APPLE_APP_ID,
  APPSFLYER_KEY,
  ENABLE_APPSFLYER_DEBUG_LOGS,
  HYPERVERGE_KYC_VENDOR_APP_ID,
  HYPERVERGE_KYC_VENDOR_APP_KEY,
  injectPermissionTrue,
  isProductionEnv,
  MIX_PANEL_ID,
  MIX_PANEL_KEYS,
  SHELL_ENV as ENV,
} from './constants';
export { routesWithHeader } from './headerTitles';
export { SHELL_STORAGE_KEYS as STORAGE_KEYS } from './storageKeys';
