/*
 * Derives the environment name, the build flags and the keys of outside services from the build
 * settings and the environment. All of it is computed once, on import. SHELL_ENV has to come
 * first, because the flags and several of the key choices below read it.
 */
import { buildSettings } from '../environment/buildSettings';
import { ENV, HYPERVERGE_KYC_DETAILS } from '../environment/environment';

/** The environment without its "ind_"; the tables of the outside services are keyed by it. */
export const SHELL_ENV = ENV.replace('ind_', '') as keyof typeof HYPERVERGE_KYC_DETAILS;

export const isProductionEnv = SHELL_ENV === 'production';
export const isTestnetEnv = SHELL_ENV === 'testnet';
/**
 * The sigma_devnet environment is not counted here; it has a flag of its own.
 */
export const isDevnetEnv = SHELL_ENV === 'devnet' || SHELL_ENV === 'alpha_devnet';
export const isBetaEnv = SHELL_ENV === 'beta';
export const isZetaEnv = SHELL_ENV === 'zeta';
export const isSigmaDevnetEnv = SHELL_ENV === 'sigma_devnet';

/**
 * Comes from the build settings and not from the environment, so the two can be combined freely,
 * as the next lines do.
 */
export const isDebugBuild = !buildSettings.isProductionBuild;
export const isDevnetDebugBuild = isDebugBuild && isDevnetEnv;
export const isTestnetDebugBuild = isDebugBuild && isTestnetEnv;
export const isProductionReleaseBuild = isProductionEnv;

/**
 * The table needs an entry for the current environment, since destructuring undefined would throw
 * on import.
 */
export const { APP_ID: HYPERVERGE_KYC_VENDOR_APP_ID, APP_KEY: HYPERVERGE_KYC_VENDOR_APP_KEY } =
  HYPERVERGE_KYC_DETAILS[SHELL_ENV];

const { googleWebClientId } = buildSettings;
const mixpanelToken = buildSettings.mixpanelToken.india;

export const MIX_PANEL_KEYS: Readonly<Record<string, string>> = {
  beta: mixpanelToken.production,
  devnet: mixpanelToken.development,
  devnet_auto: mixpanelToken.development,
  production: mixpanelToken.production,
  sigma_devnet: mixpanelToken.development,
  testnet: mixpanelToken.development,
  zeta: mixpanelToken.development,
};
export const MIX_PANEL_ID = isProductionEnv ? mixpanelToken.production : mixpanelToken.development;

/**
 * Matches part of the name, so devnet, alpha_devnet and sigma_devnet take the development client,
 * while testnet takes the production one.
 */
const usesDevelopmentGoogleClient = SHELL_ENV.includes('devnet');
export const GOOGLE_OAUTH_CLIENT_ID = usesDevelopmentGoogleClient
  ? googleWebClientId.development
  : googleWebClientId.production;

export const APPSFLYER_KEY = buildSettings.appsflyerKey;
export const APPLE_APP_ID = buildSettings.appleAppId;
export const ENABLE_APPSFLYER_DEBUG_LOGS = false;
export const MOENGAGE_APP_ID = buildSettings.moengageAppId;

/** Injected before a download on Android: the page asks for the permission by this flag. */
export const injectPermissionTrue = '\n\nwindow.isPermissionGranted=true;\n\n';
