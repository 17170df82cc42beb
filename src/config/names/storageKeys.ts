/**
 * Keys of the native screens. Those with "vantu/" lie in the fast store, in an envelope with the
 * value's version; `DEVELOPER_OPTIONS` and `BATTERY_OPTIMIZE_REQUEST` lie there without one.
 * `AUTH_TOKEN` and `USER_ID` belong to the asynchronous store, which the shell writes.
 */
export const STORAGE_KEYS = {
  ACCOUNT_HEIGHT: 'vantu/account-height',
  APP_LAUNCH_COUNT: 'vantu/app-launch-count',
  APP_UPDATE_PROMPT_IGNORE_TIMES: 'vantu/app-update-prompt-ignore-times',
  AUTH: 'vantu/auth',
  AUTH_TOKEN: '@vantu-india/authToken',
  AUTH_TOKEN_EXPIRY: 'vantu/auth-token-expiry',
  BALANCE_DETAILS: 'vantu/balance-details',
  BATTERY_OPTIMIZE_REQUEST: '@vantu-india/batteryOptimizeRequest',
  BELL_ALERTS_LAST_ACTIVE_TIME: 'vantu/bell-alerts-last-active-time',
  BELL_ALERTS_LAST_ACTIVE_USER_ID: 'vantu/bell-alerts-last-active-user-id',
  DEPOSIT_FAILED: 'vantu/deposit-failed',
  DEVELOPER_OPTIONS: 'vantu/developer-options',
  HAS_BANNERS: 'vantu/has-banners',
  INCOME_SOURCE_DISMISSED: 'vantu/income-source-dismissed',
  KYC_SHARE_CONSENT_POPUP_SEEN: 'vantu/kyc-share-consent-popup-seen',
  LANGUAGE: 'vantu/locale',
  LIVE_CHAT: 'vantu/live-chat',
  LOGIN_NEWS_FOR_PAGE: 'vantu/login-news-for-page',
  MAINTENANCE_STRIP_CLOSING_TIME: 'vantu/maintenanceStripClosingTime',
  MAIN_ACCOUNT_AUTH: 'vantu/main-account-auth',
  MAIN_ACCOUNT_AUTH_TOKEN_EXPIRY: 'vantu/main-account-auth-token-expiry',
  MARKETS_TAB: 'vantu/markets-tab',
  OPTIONS_COLUMN: 'vantu/options-col',
  QR_LOGIN_CROSSED: 'vantu/qr-login-crossed',
  QR_LOGIN_USED: 'vantu/qr-login-used',
  REMOTE_CONFIG: 'vantu/remote-config',
  STORY: 'vantu/story',
  THEME: 'vantu/theme',
  USER: 'vantu/user',
  USER_ID: '@vantu-india/userId',
  QUERY_CACHE: 'vantu/query-cache',
} as const;
