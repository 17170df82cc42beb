/*
 * Builds the two lists of rows for the algo hub: the main ones, which depend on who is logged in,
 * and the information ones, which are the same for everybody. Login state and profile permissions
 * are read on each render, and the rows are built afresh from them, so a login or a new permission
 * changes the lists without further steps. Texts come from one translation group, and links from
 * the shared routes. The caller has to supply the press handler, which the row type leaves out.
 */
import { useTranslation } from 'react-i18next';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { linkedWebAppPath } from '@/shell/bridge/webAppOrigin';
import type { ResourceListItemProps } from '../resources/ResourceListItem';
import { AlgoApisIcon } from './icons/AlgoApisIcon';
import { AlgoCommunityIcon } from './icons/AlgoCommunityIcon';
import { AlgoTradeDataIcon } from './icons/AlgoTradeDataIcon';
import { AlgoTradingBotIcon } from './icons/AlgoTradingBotIcon';
import { AlgoWendrixIcon } from './icons/AlgoWendrixIcon';
import { ApiDocsIcon } from './icons/ApiDocsIcon';
import { CCXTIntegrationIcon } from './icons/CCXTIntegrationIcon';
import { OutwardMark } from './icons/OutwardMark';
import { VantuRestClientIcon } from './icons/VantuRestClientIcon';

export interface HubEntry extends Omit<ResourceListItemProps, 'handleResourcePress'> {
  key: string;
}

// The same element each time, so that its rows do not draw again without need.
const outwardMark = <OutwardMark />;

/**
 * Visitors get three main entries. A user gets the same three, plus the assistant if the profile
 * allows it.
 */
export function useHubEntries() {
  const { t } = useTranslation();
  const { isAuthenticated } = useAuthToken();
  const { permissions } = useCombinedProfileSelector().allProfileData;
  const text = (name: string) => t(`homeAndAccount:algoHub.${name}`);

  /** A page that visitors reach by way of the login. */
  const pageOfUser = (link: string) => ({
    link,
    redirectLink: linkedWebAppPath(link),
    navigateTo: isAuthenticated ? undefined : MAIN_STACK.LOGIN,
  });
  // Built on each call, but listed only if the spread at the end of the main list lets it in.
  const assistant: HubEntry = {
    key: 'api_wendrix',
    icon: AlgoWendrixIcon,
    label: text('apiWendrix'),
    subtitle: text('apiWendrixSub'),
    link: routes.wendrix,
  };
  // The bot entry has no detour by the login: its link itself changes, to a tutorial for visitors
  // and to the signal trading page for users. The last line adds one entry or none, and treats
  // permissions that are still undefined as a refusal.
  const main: HubEntry[] = [
    {
      key: 'apis',
      icon: AlgoApisIcon,
      label: text('apis'),
      subtitle: text('apisSub'),
      ...pageOfUser(routes.account.manageapikeys),
    },
    {
      key: 'trading_bot',
      icon: AlgoTradingBotIcon,
      label: text('tradingBot'),
      subtitle: text('tradingBotSub'),
      link: isAuthenticated
        ? routes.account.signalTrading
        : routes.resources.signalTradingTutorialBlog,
    },
    {
      key: 'trade_data',
      icon: AlgoTradeDataIcon,
      label: text('tradeData'),
      subtitle: text('tradeDataSub'),
      ...pageOfUser(routes.tradeHistory),
    },
    ...(isAuthenticated && permissions?.is_api_wendrix_enabled ? [assistant] : []),
  ];

  // No entry here carries navigateTo or redirectLink, since none of them depends on the login.
  const information: HubEntry[] = [
    {
      key: 'api_docs',
      icon: ApiDocsIcon,
      label: text('apiDocs'),
      link: routes.resources.apiDocs,
      rightIconItem: outwardMark,
    },
    {
      key: 'ccxt_integration',
      icon: CCXTIntegrationIcon,
      label: text('ccxtIntegration'),
      link: routes.resources.ccxt,
      openUrlExternally: true,
      rightIconItem: outwardMark,
    },
    {
      key: 'vantu_rest_client',
      icon: VantuRestClientIcon,
      label: text('vantuRestClient'),
      link: routes.resources.vantuRestClient,
      openUrlExternally: true,
      rightIconItem: outwardMark,
    },
    {
      key: 'algo_community',
      icon: AlgoCommunityIcon,
      label: text('algoCommunity'),
      link: routes.resources.algoCommunity,
      openUrlExternally: true,
      rightIconItem: outwardMark,
    },
  ];
  return { main, information };
}
