import { mapValues } from 'es-toolkit/object/mapValues';
import { API_URLS } from './addresses';
import { buildConfiguration } from './buildConfiguration';
import { buildSettings } from './buildSettings';
import type { EnvironmentName } from './environmentNames';
import { outsideSites, sandboxChatToken } from './outsideSites';
import { SERVERS, sandboxOrigin } from './servers';

export { DEFAULT_ENV, getAvailableEnvironments, isValidEnv } from './environmentNames';

export const { ENV, ENABLE_NETWORK_LOGGER, SHOW_QUERY_INSPECTOR, ENABLE_DESKTOP_DEBUGGER } =
  buildConfiguration;
export const isProdBuildEnv = buildSettings.isProductionBuild;
export const ENABLE_LOCAL_MIXPANEL_LOGS = buildSettings.analyticsLogger;

const PRODUCTION_CLASS: readonly EnvironmentName[] = [
  'production',
  'beta',
  'ind_production',
  'ind_zeta',
  'ind_beta',
];
export const IS_PRODUCTION_ENV = PRODUCTION_CLASS.includes(ENV);
export const IS_IND_EXCHANGE = ENV.includes('ind');

export const API_URL = API_URLS[ENV];
export const APP_URLS: Readonly<Record<EnvironmentName, string>> = mapValues(
  SERVERS,
  ({ web }) => web,
);
export const APP_URL = APP_URLS[ENV];
/** Path and query of the web application's start page. */
export const DEFAULT_TAB_URL = '/app/home?table_tab=futures';
export const WEB_VIEW_URLS = mapValues(APP_URLS, (url) => url + DEFAULT_TAB_URL);
// The developer menu stores the address of a real server, which the sandbox stands in for.
export const WEB_VIEW_URL =
  (!sandboxOrigin && buildConfiguration.WEBVIEW_URL) || WEB_VIEW_URLS[ENV];
export const FALLBACK_URL = WEB_VIEW_URLS.ind_production;
export const INTERNET_REACHABILITY_URL = `${APP_URL}/favicon.ico`;

const { bureauCredentialId, chatwootToken, hyperverge, mixpanelToken, recaptchaSiteKey } =
  buildSettings;
const stage = IS_PRODUCTION_ENV ? 'production' : 'development';

// The global testnet checks with the production key, unlike the other test environments.
export const RECAPTCHA_SITE_KEY = recaptchaSiteKey[ENV === 'testnet' ? 'production' : stage];
export const MIX_PANEL_ID = mixpanelToken[IS_IND_EXCHANGE ? 'india' : 'global'][stage];
export const SENTRY_DSN = buildSettings.sentryDsn;
export const CHATWOOT_BASE_URL = outsideSites.chat;
export const CHATWOOT_TOKEN = sandboxChatToken ?? chatwootToken[stage];

/** By environment name without "ind_". */
export const HYPERVERGE_KYC_DETAILS = {
  alpha_devnet: hyperverge.development,
  beta: hyperverge.production,
  devnet: hyperverge.development,
  devnet_auto: hyperverge.devnetAuto,
  production: hyperverge.production,
  sigma_devnet: hyperverge.development,
  testnet: hyperverge.development,
  zeta: hyperverge.production,
} as const;

/** `ENVIRONMENT` is the vendor's: 0 watches real users, 1 is for tries. */
export const BUREAU_CONFIG = isProdBuildEnv
  ? { CREDENTIAL_ID: bureauCredentialId.production, ENVIRONMENT: 0 }
  : { CREDENTIAL_ID: bureauCredentialId.development, ENVIRONMENT: 1 };

const MARKETS_SWITCH = 'ENABLE_NATIVE_MARKETS_SCREEN';
/** The switch of the native markets screen. Test environments have their own, named without the country. */
export const firebaseKeyMarkets = IS_PRODUCTION_ENV
  ? MARKETS_SWITCH
  : `${ENV.replace('ind_', '')}_${MARKETS_SWITCH}`;

const NATIVE_SCREEN_SWITCHES = [
  'ENABLE_NATIVE_HOME_SCREEN',
  MARKETS_SWITCH,
  'ENABLE_NATIVE_ACCOUNT_SCREEN',
];
/** What the remote configuration holds until its server has answered. */
export const FIREBASE_DEFAULT_VALUES: Readonly<Record<string, string>> = Object.fromEntries(
  [
    ...NATIVE_SCREEN_SWITCHES,
    ...NATIVE_SCREEN_SWITCHES.map((name) => `${ENV}_${name}`),
    firebaseKeyMarkets,
  ].map((name) => [name, 'true']),
);
