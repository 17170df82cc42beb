/** Events between features, carried by the app event bus. */
export const EVENT_NAMES = {
  CLEAR_CACHE: 'clear-cache',
  DELETED_ACCOUNT_EXISTS: 'deleted-account-exists',
  FAVORITE_UPDATE: 'favorite-update',
  LOGOUT: 'logout',
  OPTIONS_DATE: 'options-date-filter',
  OPTIONS_DATE_MARKET: 'options-date-filter-market',
  OPTIONS_DATE_MOVE: 'options-date-filter-move',
  OPTIONS_SYMBOL: 'options-symbol-filter',
  RESET_SNAPSHOT: 'reset-snapshot',
  SAVE_SNAPSHOT: 'save-snapshot',
  THEME_CHANGE: 'theme-change',
  USER_DATA_UPDATE: 'user-data-update',
  USER_PROFILE_UPDATE: 'user-profile-update',
} as const;
