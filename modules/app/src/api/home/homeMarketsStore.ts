import { create } from 'zustand';

interface HomeMarketsState {
  /** Until the user has closed it: the notice that an identity check must be renewed in time. */
  kycUpgradeCountdownBannerVisible: boolean;
  setKycUpgradeCountdownBannerVisible(isVisible: boolean): void;
}

/** What the home screen shows. Lasts as long as the process. */
export const useHomeMarketsStore = create<HomeMarketsState>((set) => ({
  kycUpgradeCountdownBannerVisible: true,
  setKycUpgradeCountdownBannerVisible: (kycUpgradeCountdownBannerVisible) =>
    set({ kycUpgradeCountdownBannerVisible }),
}));
