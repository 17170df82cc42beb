/*
 * Fixes the constants that follow from the exchange and the kind of environment: settling asset,
 * exchange name, theme and links. They are worked out once, while the module loads, from the build
 * settings and the flags of `environment`, so another environment needs a fresh load. Links are
 * plain concatenation: the address must come without a trailing slash, because the path brings its
 * own leading one.
 */
import { MAIN_STACK } from '../names/routeNames';
import { buildSettings } from './buildSettings';
import { ColorScheme } from './designNames';
import { APP_URL, IS_IND_EXCHANGE, IS_PRODUCTION_ENV, isProdBuildEnv } from './environment';
import { sandboxOrigin } from './servers';

/**
 * With a sandbox, both public sites become its origin, so links built on them stay there. `||`
 * also passes over an empty string, which `??` would keep.
 */
const globalSite = sandboxOrigin || buildSettings.sites.global;
const indiaSite = sandboxOrigin || buildSettings.sites.india;

/** Logs are written, analytics events are not sent, and failures show themselves to the developer. */
export const isDevMode = !isProdBuildEnv;

export const DEFAULT_COUNTRY = 'India';
/** The currency whose sign precedes open interest. */
export const CURRENCY = 'USD';
/**
 * Under "ind_devnet" this is USD, under "production" USDT.
 */
export const VANILLA_SETTLING_ASSET = IS_IND_EXCHANGE ? 'USD' : 'USDT';
export const VANILLA_SETTLING_ASSET_INR = 'INR';
export const EXCHANGE_NAME = IS_IND_EXCHANGE ? 'Vantu Exchange India' : 'Vantu Exchange';
export const DEFAULT_THEME = IS_IND_EXCHANGE ? ColorScheme.IND_DARK : ColorScheme.DARK;

/** Receives proofs of residency. */
export const COMPLIANCE_EMAIL = buildSettings.complianceEmail;

/** Goes out with every sign-up for which the user gave no code; the server is not asked about it. */
export const DEFAULT_REFERRAL_CODE = buildSettings.referralCode;
/** Percent. */
export const DEFAULT_REFERRAL_CODE_DISCOUNT = 10;

export const GOOGLE_OAUTH_CLIENT_ID = buildSettings.googleWebClientId.production;
export const GOOGLE_OAUTH_CLIENT_ID_IOS = buildSettings.googleIosClientId;

export const NATIVE_SCREENS: readonly string[] = [
  MAIN_STACK.HOME,
  MAIN_STACK.SEARCH,
  MAIN_STACK.RESOURCES,
  MAIN_STACK.PREFERENCES,
  MAIN_STACK.ACCOUNT,
  MAIN_STACK.CONFIRMATION,
  MAIN_STACK.NOTIFICATIONS_PREFERENCES,
  MAIN_STACK.PROFILE,
];

/**
 * `DISABLE_2FA` depends on the class of the environment, not on the exchange: "ind_production"
 * gets the global site, while "ind_devnet" stays on its own web application.
 */
export const WEB_LINKS = {
  ADD_BANK_ACCOUNT: `${APP_URL}/app/account/bank_details`,
  DEPOSIT_FUNDS: `${APP_URL}/app/account/deposit`,
  DISABLE_2FA: `${IS_PRODUCTION_ENV ? globalSite : APP_URL}/app/disable2fa`,
  IDENTITY_VERIFY: `${APP_URL}/app/account/identityVerification`,
  INDIA_EXPIRED_CONTRACTS: `${indiaSite}/app/expired_futures_and_options`,
  SIGN_UP: `${APP_URL}/app/signup`,
  UNDER_MAINTENANCE_URL: `${globalSite}/support/solutions?categoryId=80000463586&folderId=80000720045&articleId=80001132383`,
} as const;

export const APP_UTIL_URLS = {
  PRIVACY: `${globalSite}/privacy-policy-india-app`,
  SUPPORT_TICKET: `${globalSite}/support/tickets/new`,
  TERMS: `${globalSite}/terms-of-use-india-app`,
} as const;

/** The kinds of a toast. */
export const NOTIFICATION_TYPE = {
  ERROR: 'app-error',
  INFO: 'app-info',
  SUCCESS: 'app-success',
  WARNING: 'app-warning',
} as const;
/**
 * The union of the values ("app-error" and so on), not of the keys.
 */
export type NotificationType = (typeof NOTIFICATION_TYPE)[keyof typeof NOTIFICATION_TYPE];

export const ANDROID_PERMISSIONS = {
  CAMERA: 'android.permission.CAMERA',
  POST_NOTIFICATIONS: 'android.permission.POST_NOTIFICATIONS',
  WRITE_EXTERNAL_STORAGE: 'android.permission.WRITE_EXTERNAL_STORAGE',
  WRITE_MEDIA_IMAGES: 'android.permission.WRITE_MEDIA_IMAGES',
  WRITE_MEDIA_VIDEO: 'android.permission.WRITE_MEDIA_VIDEO',
} as const;
