import { create } from 'zustand';
import { HOME_MARKETS_SORT_OPTIONS, type HomeMarketsTab } from './homeMarketTabs';

interface HomeMarketsState {
  selectedContractType: HomeMarketsTab;
  /** By what the server ranks the list. */
  selectedFilter: string;
  /** The underlying of the option tabs. Other tabs leave it as it was. */
  symbol: 'BTC' | 'ETH';
  /** Until the user has closed it: the notice that an identity check must be renewed in time. */
  kycUpgradeCountdownBannerVisible: boolean;
  /** The notice to users who may no longer trade from where they live. */
  tradingRevokedBannerVisible: boolean;

  setSelectedContractType(tab: HomeMarketsTab): void;
  setSelectedFilter(filter: string): void;
  setKycUpgradeCountdownBannerVisible(isVisible: boolean): void;
  setTradingRevokedBannerVisible(isVisible: boolean): void;
}

const { HIGHEST_VOLUME, TOP_GAINERS } = HOME_MARKETS_SORT_OPTIONS;

/** Straddles always start with those nearest to the price. */
const NEAR_THE_PRICE = 'near_atm';

/** What the user last chose on each tab. */
const lastFilterByContractType: Partial<Record<HomeMarketsTab, string>> = {
  futures: TOP_GAINERS,
  'btc-options': HIGHEST_VOLUME,
  'eth-options': HIGHEST_VOLUME,
  spreads: HIGHEST_VOLUME,
};

const UNDERLYINGS: Partial<Record<HomeMarketsTab, 'BTC' | 'ETH'>> = {
  'btc-options': 'BTC',
  'eth-options': 'ETH',
};

/** What the home screen shows. Lasts as long as the process. */
export const useHomeMarketsStore = create<HomeMarketsState>((set) => ({
  selectedContractType: 'futures',
  selectedFilter: TOP_GAINERS,
  symbol: 'BTC',
  kycUpgradeCountdownBannerVisible: true,
  tradingRevokedBannerVisible: false,

  setSelectedContractType: (tab) =>
    set(({ symbol }) => ({
      selectedContractType: tab,
      selectedFilter: (tab !== 'move-options' && lastFilterByContractType[tab]) || NEAR_THE_PRICE,
      symbol: UNDERLYINGS[tab] ?? symbol,
    })),
  setSelectedFilter: (selectedFilter) =>
    set(({ selectedContractType }) => {
      lastFilterByContractType[selectedContractType] = selectedFilter;
      return { selectedFilter };
    }),
  setKycUpgradeCountdownBannerVisible: (kycUpgradeCountdownBannerVisible) =>
    set({ kycUpgradeCountdownBannerVisible }),
  setTradingRevokedBannerVisible: (tradingRevokedBannerVisible) =>
    set({ tradingRevokedBannerVisible }),
}));
