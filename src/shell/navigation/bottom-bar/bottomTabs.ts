import { MAIN_STACK } from '@/config/names/routeNames';
import { ChartFillIcon } from '@/design-system/icons/ChartFillIcon';
import { ChartLineIcon } from '@/design-system/icons/ChartLineIcon';
import { ExchangeFillIcon } from '@/design-system/icons/ExchangeFillIcon';
import { ExchangeLineIcon } from '@/design-system/icons/ExchangeLineIcon';
import { FundsFillIcon } from '@/design-system/icons/FundsFillIcon';
import { FundsLineIcon } from '@/design-system/icons/FundsLineIcon';
import { HomeFillIcon } from '@/design-system/icons/HomeFillIcon';
import { HomeLineIcon } from '@/design-system/icons/HomeLineIcon';
import { WalletFillIcon } from '@/design-system/icons/WalletFillIcon';
import { WalletLineIcon } from '@/design-system/icons/WalletLineIcon';

/** From left to right. A tab with a `route` shows that page of the web application. */
export const BOTTOM_TABS = [
  { id: 'tabHome', label: 'Home', LineIcon: HomeLineIcon, FillIcon: HomeFillIcon },
  {
    id: 'tabMarkets',
    label: 'Markets',
    route: '/futures/markets',
    LineIcon: FundsLineIcon,
    FillIcon: FundsFillIcon,
  },
  {
    id: 'tabTrade',
    label: 'Trade',
    route: '/trade',
    LineIcon: ExchangeLineIcon,
    FillIcon: ExchangeFillIcon,
  },
  {
    id: 'tabChartOrderbook',
    label: 'Charts',
    route: '/chart',
    LineIcon: ChartLineIcon,
    FillIcon: ChartFillIcon,
  },
  {
    id: 'tabPositions',
    label: 'Portfolio',
    route: '/positions',
    LineIcon: WalletLineIcon,
    FillIcon: WalletFillIcon,
  },
] as const;

export type BottomTab = (typeof BOTTOM_TABS)[number];
export type BottomTabId = BottomTab['id'];

/** The native screens among the tabs. */
const SCREENS: Partial<Record<BottomTabId, string>> = {
  tabHome: MAIN_STACK.HOME,
  tabMarkets: MAIN_STACK.MARKETS,
};

/** The tabs of the web application never are: the page has a bar of its own. */
export const isActiveNativeTab = (id: BottomTabId, activeScreen: string | undefined) =>
  activeScreen !== undefined && SCREENS[id] === activeScreen;
