/*
 * Holds feature switches and a few fixed names, all settled when the module loads. The switches
 * that negate `IS_IND_EXCHANGE` are on only where it is false; the others have the same value in
 * every build.
 */
import { IS_IND_EXCHANGE } from '../environment/environment';

export const FEATURE_FLAGS = {
  enableFuturesFilterStrip: true,
  enableLiveChat: true,
  enableLogsTab: false,
  enableMoveOptions: !IS_IND_EXCHANGE,
  enableSpot: !IS_IND_EXCHANGE,
  enableSpreads: !IS_IND_EXCHANGE,
  enableTopGainers: true,
  enableUtilizationIndicator: !IS_IND_EXCHANGE,
  enableWalletTabs: false,
  enableWatchList: true,
  gracePeriodForRefreshKyc: true,
} as const;

export const DEV_FEATURE_FLAGS = {} as const;

export const MOBILE_CACHE_KEYS = {
  DEVICE: 'device',
  USER_DETAILS: 'user-details',
} as const;

/** Values of `marketing_offer_value` in the user's tracking information. */
export const STATIC_MARKETING_OFFER_VALUES = {
  ALGO_MARKETPLACE: '10',
} as const;
