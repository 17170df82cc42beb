/*
 * Builds the two lists of links for the resources screen, help and information, as plain data with
 * translated labels. The login state and the profile's permissions decide whether support and
 * price alerts are included; the other entries are always there. An entry carries either a web
 * link or a function that navigates inside the app, and it may name an analytics event. The fields
 * match the props of the grid tile, which passes them to the screen's handler on a press.
 */
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { AnalyticsIcon } from '@/design-system/icons/AnalyticsIcon';
import { ArticleLineIcon } from '@/design-system/icons/ArticleLineIcon';
import { ChecklistRTLIcon } from '@/design-system/icons/ChecklistRTLIcon';
import { ContactSupportIcon } from '@/design-system/icons/ContactSupportIcon';
import { DiscountPercentLineIcon } from '@/design-system/icons/DiscountPercentLineIcon';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { FileListTwoLineIcon } from '@/design-system/icons/FileListTwoLineIcon';
import { LaptopMacIcon } from '@/design-system/icons/LaptopMacIcon';
import { MonetizationOnIcon } from '@/design-system/icons/MonetizationOnIcon';
import { NotificationThreeLineIcon } from '@/design-system/icons/NotificationThreeLineIcon';
import { PriceCheckIcon } from '@/design-system/icons/PriceCheckIcon';
import { ReceiptLongIcon } from '@/design-system/icons/ReceiptLongIcon';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { AlgoHubVantuMoreIcon } from './icons/AlgoHubVantuMoreIcon';
import { OffersVantuMoreIcon } from './icons/OffersVantuMoreIcon';

/**
 * Nothing in the type demands a target: an entry with neither `link` nor `navigateNative`
 * compiles, and a tile made from it would pass undefined for both.
 */
interface ResourceEntry {
  /**
   * Has to be unique within its list if it serves as the React key. It is independent of the
   * label, which changes with the language.
   */
  key: string;
  icon: ComponentType<IconProps>;
  label: string;
  link?: string;
  /**
   * Set only for demo trading below; left out, the tile takes it as false.
   */
  openUrlExternally?: boolean;
  /** Takes the place of the link. */
  navigateNative?: () => void;
  mixpanelEvent?: string;
  mixPanelParams?: Readonly<Record<string, unknown>>;
}

/** What the resources screen leads to. Some of it is for logged-in users. */
export function useResourceEntries() {
  const { t } = useTranslation();
  const { isAuthenticated } = useAuthToken();
  // The permissions may be absent, which is why the check below uses optional chaining; the
  // support entry then stays out.
  const { permissions } = useCombinedProfileSelector().allProfileData;
  const { navigate } = useAppNavigation();

  // Built on each call, even if it isn't listed, which keeps the condition in the list below to
  // one line.
  const supportCenter: ResourceEntry = {
    key: 'support_center',
    icon: ContactSupportIcon,
    label: t('homeAndAccount:resources.supportCenter'),
    link: routes.resources.supportHome,
  };
  // Spreading an array of one or none adds the entry in place without leaving a gap. A logged-in
  // user with chat support gets three entries, support first; anyone else gets two.
  const help: ResourceEntry[] = [
    ...(isAuthenticated && permissions?.is_chatsupport_enabled ? [supportCenter] : []),
    {
      key: 'user_guide',
      icon: FileListTwoLineIcon,
      label: t('homeAndAccount:resources.userGuide'),
      link: routes.resources.userGuide,
    },
    {
      key: 'tax_file',
      icon: DiscountPercentLineIcon,
      label: t('homeAndAccount:resources.taxInfo'),
      link: routes.resources.taxInfo,
    },
  ];

  // Listed on login alone, with no permission asked, unlike the support entry.
  const priceAlerts: ResourceEntry = {
    key: 'price_alerts',
    icon: NotificationThreeLineIcon,
    label: t('homeAndAccount:resources.priceAlerts'),
    link: routes.resources.priceAlerts,
  };
  // The order here is the order of the returned list. It has ten entries for a logged-in user and
  // nine otherwise, as price alerts drop out from between platform status and offers.
  const information: ResourceEntry[] = [
    {
      key: 'algo_hub',
      icon: AlgoHubVantuMoreIcon,
      label: t('homeAndAccount:resources.algoHub'),
      // The only entry without a link: its target is a screen of the app, so the handler receives
      // undefined as the link and this function in its place.
      navigateNative: () => navigate(MAIN_STACK.ALGO_HUB),
      mixpanelEvent: MixPanelEventNames.ALGO_HUB_CLICKED,
    },
    {
      key: 'options_analytics',
      icon: AnalyticsIcon,
      label: t('homeAndAccount:resources.analytics'),
      link: routes.optionsAnalyticsDashboard.default,
    },
    {
      key: 'demo_trading',
      icon: LaptopMacIcon,
      label: t('homeAndAccount:resources.demoTrading'),
      link: routes.resources.demoTrading,
      openUrlExternally: true,
      mixpanelEvent: MixPanelEventNames.TESTNET_LINK_CLICKED,
      mixPanelParams: { source: 'trollbox' },
    },
    {
      key: 'blog',
      icon: ArticleLineIcon,
      label: t('homeAndAccount:resources.blog'),
      link: routes.resources.blog,
    },
    {
      key: 'trading_fees',
      icon: MonetizationOnIcon,
      label: t('homeAndAccount:resources.tradingFees'),
      link: routes.resources.tradingFees,
    },
    {
      key: 'contract_specifications',
      icon: ChecklistRTLIcon,
      label: t('homeAndAccount:resources.contractSpec'),
      link: routes.resources.contractSpec,
    },
    {
      key: 'settlement_price',
      icon: PriceCheckIcon,
      label: t('homeAndAccount:resources.settlementPrice'),
      link: routes.resources.settlementPrices,
    },
    {
      key: 'platform_status',
      icon: ReceiptLongIcon,
      label: t('homeAndAccount:resources.platformStatus'),
      link: routes.resources.platformStatus,
    },
    ...(isAuthenticated ? [priceAlerts] : []),
    {
      key: 'offers',
      icon: OffersVantuMoreIcon,
      label: t('homeAndAccount:resources.offers'),
      link: routes.offers,
    },
  ];
  // The two lists stay apart so that the screen can place them separately.
  return { help, information };
}
