/*
 * Button below the home list that opens the full markets with the tab chosen at home. Depending on
 * remote config this is the native screen, prepared through the markets store, or a page of the
 * web application, chosen by the route. The home choice is read from its store at the moment of
 * the press, so the button does not render again when the choice changes.
 */
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import type { HomeMarketsTab } from '@/data/api/home/homeMarketTabs';
import { MARKETS_TAB_INDEX, useMarketsStore } from '@/data/api/markets/marketsStore';
import { AngleRightIcon } from '@/design-system/icons/AngleRightIcon';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { SmSB } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { useIsEnableNativeMarketsScreen } from '@/shell/services/remote-config/remoteConfigStore';
import { homeStyles } from '../homeStyles';

/** Leads to the markets, where they show what the home screen shows. */
export function SeeAllButton() {
  const { t } = useTranslation();
  const openMarkets = useOpenMarkets();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={openMarkets}
      style={[homeStyles.seeAllContainer, gutters.md1VMargin]}
      {...testProps('markets-see-all-button')}
    >
      <SmSB>{t('common:seeAll')}</SmSB>
      <AngleRightIcon size="sm" />
    </Pressable>
  );
}

function useOpenMarkets() {
  const isMarketsNative = useIsEnableNativeMarketsScreen();
  const { navigate } = useAppNavigation();
  const { customNavigate } = useCustomNavigation();

  return () => {
    const { selectedContractType: tab, symbol } = useHomeMarketsStore.getState();
    if (!isMarketsNative) {
      // The underlying becomes the last part of the path, so a symbol of BTC gives the options
      // page ending in `/BTC`. This route serves every tab but futures.
      const optionsPage = `${routes.options_chain.markets}/${symbol}`;
      return customNavigate({ route: tab === 'futures' ? routes.futures.markets : optionsPage });
    }
    const markets = useMarketsStore.getState();
    // The store is set before navigating, so the markets screen finds the right tab when it opens
    // and need not switch afterwards.
    markets.setActiveMarketsTabIndex(getMarketPath(tab));
    // Only these two tabs stand for one underlying. For the others the markets screen keeps the
    // one it had.
    if (tab === 'btc-options' || tab === 'eth-options') markets.setActiveUnderlying(symbol);
    navigate(MAIN_STACK.MARKETS);
  };
}

/**
 * Five home tabs fall onto three market tabs: futures and move options have their own, while BTC
 * options, ETH options and spreads share the one for options.
 */
function getMarketPath(tab: HomeMarketsTab) {
  if (tab === 'futures') return MARKETS_TAB_INDEX.FUTURES;
  return tab === 'move-options' ? MARKETS_TAB_INDEX.MOVE : MARKETS_TAB_INDEX.OPTIONS;
}
