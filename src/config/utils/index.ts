/** Storage, logging, platform values and web routes for other rooms. */
export { openAppSettings } from '../device/appSettings';
export { checkAndRequestPermission } from '../device/permissions';
export { isAndroid, isHermes, isIOS, isLandscape, isPortrait } from '../layout/platformValues';
export { log } from '../reporting/log';
export { keyValueStore } from '../storage/keyValueStorage';
export {
  API_DOCS_URL,
  absolute_base,
  BANNERS_BASE_URL,
  base,
  PLATFORM_STATUS_URL_INDIAN_EXCHANGE,
  SUPPORT_CENTER_LINK,
  SUPPORT_HOMEPAGE_URL,
  SUPPORT_TICKET_URL,
  USER_GUIDE_URL,
  YOUTUBE_LINK,
} from '../web-app/links';
export { generateOnMessageFunction } from '../web-app/pageScript';
export { routes } from '../web-app/routes';
export { ALL_NATIVE_SCREENS, shouldSubscribeToSocket } from '../web-app/socketScreens';
export {
  getStopOrderTypeText,
  getStopOrderTypeWithBracketText,
  getStopTriggerText,
} from '../web-app/tradingLabels';
