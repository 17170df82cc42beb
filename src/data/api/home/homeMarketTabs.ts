import { FEATURE_FLAGS } from '@/config/names/featureFlags';
import { MARKET_FILTER } from '../markets/marketRows';

/** By what the markets on the home screen can be ranked. */
export const HOME_MARKETS_SORT_OPTIONS = {
  ...MARKET_FILTER,
  HIGHEST_VOLUME: 'highest_volume',
} as const;

/** The names of the home tables in analytics events. */
export const HOMEPAGE_TABS = {
  FUTURES: 'futures',
  MOVE_OPTIONS: 'move_options',
  OPTIONS_CHAIN: 'options_chain',
  OPTIONS_COMBOS: 'options_combos',
} as const;

export type HomeMarketsTab = 'futures' | 'btc-options' | 'eth-options' | 'move-options' | 'spreads';

const tab = (id: HomeMarketsTab, title: string) => ({ id, testID: id, title });

/** The product tabs of the home screen, in their order. */
export const BTN_TABS = [
  tab('futures', 'Futures'),
  tab('btc-options', 'BTC Options'),
  tab('eth-options', 'ETH Options'),
  tab('move-options', 'Straddle'),
  ...(FEATURE_FLAGS.enableSpreads ? [tab('spreads', 'Spreads')] : []),
];
