/*
 * Builds the tab descriptions with translated titles; since screens refer to tabs by index, a
 * reordering here must be matched in `MARKETS_TAB_INDEX`.
 */
import type { TFunction } from 'i18next';
import { MARKETS_TABS_STACK } from '@/config/names/routeNames';

/**
 * Only the title is translated. The accessibility label and test id stay the same in every
 * language.
 */
const tab = (key: string, title: string, accessibilityLabel: string, testID: string) => ({
  key,
  title,
  accessibilityLabel,
  testID,
});

/** The routes of the markets screen, in the order of `MARKETS_TAB_INDEX`. */
export const marketTabs = (t: TFunction) => [
  tab(MARKETS_TABS_STACK.WATCHLIST, t('markets:tabs.watchList'), 'WatchList', 'watchlist-tab'),
  tab(MARKETS_TABS_STACK.FUTURES, t('markets:tabs.futures'), 'Futures', 'futures-tab'),
  tab(MARKETS_TABS_STACK.OPTIONS, t('markets:tabs.options'), 'Options', 'options-tab'),
  tab(MARKETS_TABS_STACK.SPOT, t('markets:tabs.spot'), 'Spot', 'spot-tab'),
  tab(MARKETS_TABS_STACK.MOVE, t('markets:tabs.straddle'), 'Straddle', 'move-tab'),
  tab(MARKETS_TABS_STACK.ANALYTICS, t('markets:tabs.analytics'), 'Analytics', 'analytics-tab'),
];
