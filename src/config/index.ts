/** The configuration that other rooms read; files in this room import each other directly. */
export { VANTU_EXCHANGE_ICON } from './brand/exchangeIcon';
export {
  ANDROID_PERMISSIONS,
  APP_UTIL_URLS,
  CURRENCY,
  DEFAULT_COUNTRY,
  DEFAULT_REFERRAL_CODE,
  DEFAULT_REFERRAL_CODE_DISCOUNT,
  EXCHANGE_NAME,
  GOOGLE_OAUTH_CLIENT_ID,
  GOOGLE_OAUTH_CLIENT_ID_IOS,
  isDevMode,
  NATIVE_SCREENS,
  NOTIFICATION_TYPE,
  VANILLA_SETTLING_ASSET,
  VANILLA_SETTLING_ASSET_INR,
  WEB_LINKS,
} from './environment/appConstants';
export {
  API_URL,
  APP_URL,
  APP_URLS,
  CHATWOOT_BASE_URL,
  CHATWOOT_TOKEN,
  DEFAULT_TAB_URL,
  ENABLE_DESKTOP_DEBUGGER,
  ENABLE_LOCAL_MIXPANEL_LOGS,
  ENABLE_NETWORK_LOGGER,
  ENV,
  FALLBACK_URL,
  FIREBASE_DEFAULT_VALUES,
  IS_PRODUCTION_ENV,
  MIX_PANEL_ID,
  RECAPTCHA_SITE_KEY,
  SHOW_QUERY_INSPECTOR,
  WEB_VIEW_URL,
  WEB_VIEW_URLS,
} from './environment/environment';
export { DEFAULT_ENV, getAvailableEnvironments, isValidEnv } from './environment/environmentNames';
export { EVENT_NAMES } from './names/appEvents';
export {
  DEV_FEATURE_FLAGS,
  FEATURE_FLAGS,
  MOBILE_CACHE_KEYS,
  STATIC_MARKETING_OFFER_VALUES,
} from './names/featureFlags';
export {
  MAIN_STACK,
  MAIN_TABS_STACK,
  MAIN_TABS_STACK_ARRAY,
  MARKETS_TABS_STACK,
  PORTFOLIO_TABS_STACK,
  PORTFOLIO_TABS_STACK_ARRAY,
} from './names/routeNames';
export { STORAGE_KEYS } from './names/storageKeys';
