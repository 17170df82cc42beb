/*
 * Chooses the four quick links of the home screen and what a press on each does. Sign-in, the
 * marketing offer and the chat permission decide, the last two passed through useAtRest. All
 * candidates are built on each render, and the array at the end picks from them and sets the
 * order. Spot and straddles have hooks of their own, since their handlers need several other
 * hooks, which can't be called during a press.
 */
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { CHATWOOT_TOKEN } from '@/config/environment/environment';
import { STATIC_MARKETING_OFFER_VALUES } from '@/config/names/featureFlags';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { MARKETS_TAB_INDEX, useMarketsStore } from '@/data/api/markets/marketsStore';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { useIsEnableNativeMarketsScreen } from '@/shell/services/remote-config/remoteConfigStore';
import { openLiveChat } from '../live-chat/liveChatStore';
import { useAtRest } from '../useAtRest';
import { AlgoMarketplaceIcon } from './icons/AlgoMarketplaceIcon';
import { LiveChatIcon } from './icons/LiveChatIcon';
import { MoreVantuIcon } from './icons/MoreVantuIcon';
import { SpotVantuIcon } from './icons/SpotVantuIcon';
import { StraddleVantuIcon } from './icons/StraddleVantuIcon';
import { SupportVantuIcon } from './icons/SupportVantuIcon';

interface Resource {
  /**
   * Also the React key of the tile, so no two links on show may share a title.
   */
  title: string;
  icon: ComponentType;
  handlePress: () => unknown;
  mixpanelEvent: string;
  mixpanelParams?: Record<string, unknown>;
  testID: string;
}

/** Where the tiles lead, in their order. Which there are depends on the user. */
export function useResources(): Resource[] {
  const { t } = useTranslation();
  const { isAuthenticated } = useAuthToken();
  const { allProfileData, isLoading, trackingInfoSelector } = useCombinedProfileSelector();
  const { customNavigate } = useCustomNavigation();
  const { navigate } = useAppNavigation();
  const openSpot = useOpenSpot();
  const openStraddles = useOpenStraddles();

  const { ALGO_MARKETPLACE } = STATIC_MARKETING_OFFER_VALUES;
  // Sign-in is asked first, so a guest doesn't get the marketplace whatever the profile selector
  // holds.
  const hasMarketplace = useAtRest(
    isAuthenticated && trackingInfoSelector?.marketing_offer_value === ALGO_MARKETPLACE,
  );
  // It takes sign-in, a token in the environment and the user's permission; if one is lacking, the
  // support tile stands in the same place. Boolean() keeps the token itself from being passed on
  // as the value.
  const hasChat = useAtRest(
    isAuthenticated &&
      Boolean(CHATWOOT_TOKEN && allProfileData.permissions?.is_chatsupport_enabled),
  );
  const marketplace = {
    title: t('homeAndAccount:resources.algoMarketplace'),
    icon: AlgoMarketplaceIcon,
    handlePress: () => customNavigate({ route: routes.algo.marketplace }),
    mixpanelEvent: MixPanelEventNames.ALGO_MARKETPLACE_ENTRY_CLICKED,
    testID: 'algo-marketplace',
  };
  const spot = {
    title: t('homeAndAccount:resources.spot'),
    icon: SpotVantuIcon,
    handlePress: openSpot,
    mixpanelEvent: MixPanelEventNames.SPOT_HOME_ENTRY_CLICKED,
    mixpanelParams: { source: 'Home Screen' },
    testID: 'spot',
  };
  const straddle = {
    title: t('homeAndAccount:resources.straddle'),
    icon: StraddleVantuIcon,
    handlePress: openStraddles,
    mixpanelEvent: MixPanelEventNames.STRADDLE_HOME_ENTRY_CLICKED,
    testID: 'straddle',
  };
  // While the profile loads, a press opens nothing but is still reported, because ResourceIcon
  // tracks before it calls the handler.
  const liveChat = {
    title: t('homeAndAccount:resources.liveChat'),
    icon: LiveChatIcon,
    // The support must know who asks.
    handlePress: () => !isLoading && openLiveChat(),
    mixpanelEvent: MixPanelEventNames.LIVE_CHAT_CLICKED,
    mixpanelParams: { source: 'Trading App' },
    testID: 'live-chat-tile',
  };
  const support = {
    title: t('homeAndAccount:resources.support'),
    icon: SupportVantuIcon,
    handlePress: () =>
      customNavigate({ openUrlExternally: true, route: routes.resources.supportHome }),
    mixpanelEvent: MixPanelEventNames.SUPPORT_TICKET_CLICKED,
    testID: 'support',
  };
  const more = {
    title: t('homeAndAccount:resources.more'),
    icon: MoreVantuIcon,
    handlePress: () => navigate(MAIN_STACK.RESOURCES),
    mixpanelEvent: MixPanelEventNames.MORE_ICON_CLICKED,
    testID: 'more',
  };
  // The marketplace takes the straddle's place instead of adding a fifth tile, so the count
  // matches the empty tiles of AwaitedTiles. A user with the offer but no chat sees marketplace,
  // spot, support, more.
  return [
    ...(hasMarketplace ? [marketplace, spot] : [spot, straddle]),
    hasChat ? liveChat : support,
    more,
  ];
}

function useOpenSpot() {
  const { isAuthenticated } = useAuthToken();
  const { isUserVerified, openIdentityVerifySite } = useKycStatus();
  const { customNavigate } = useCustomNavigation();
  const { navigate } = useAppNavigation();
  return () => {
    // The order matters: a guest is sent to the login before verification is looked at, and a
    // signed-in user who isn't verified goes to the identity check instead of the market.
    if (!isAuthenticated) navigate(MAIN_STACK.LOGIN);
    else if (isUserVerified) customNavigate({ route: `${routes.spotMarket}?cameFrom=home` });
    else openIdentityVerifySite();
  };
}

function useOpenStraddles() {
  // Decides between the native markets screen and the page of the web application.
  const isMarketsNative = useIsEnableNativeMarketsScreen();
  const { customNavigate } = useCustomNavigation();
  const { navigate } = useAppNavigation();
  return () => {
    if (!isMarketsNative) return customNavigate({ route: routes.move_options.markets });
    // Set before navigating, so the markets screen finds the move tab already chosen. getState()
    // reaches the store without subscribing the home screen to it.
    useMarketsStore.getState().setActiveMarketsTabIndex(MARKETS_TAB_INDEX.MOVE);
    navigate(MAIN_STACK.MARKETS);
  };
}
