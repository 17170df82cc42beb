/*
 * Gives the analytics properties that belong to a tab of the home table.
 */
import { HOMEPAGE_TABS, type HomeMarketsTab } from '@/data/api/home/homeMarketTabs';

/**
 * Tabs that are not listed report an undefined asset.
 */
const ASSETS: Partial<Record<HomeMarketsTab, string>> = {
  'btc-options': 'BTC',
  'eth-options': 'ETH',
};

/** How analytics events name a product tab. */
export function eventPropertiesOf(tab: HomeMarketsTab) {
  // Whatever is not futures counts as the options chain.
  return {
    asset_symbol: ASSETS[tab],
    component: 'Homepage Table',
    product: tab === 'futures' ? HOMEPAGE_TABS.FUTURES : HOMEPAGE_TABS.OPTIONS_CHAIN,
  };
}
