import { create } from 'zustand';
import {
  createFundingRatesObject,
  createFundingRatesObjectFormatted,
} from '@/calculations/products/funding';

const NO_FUNDING = { estimatedFunding: '-', funding: '-', nextFunding: '-' };

interface FundingState {
  /** Estimated rate for 8 hours. */
  estimatedFunding: string;
  /** Present rate for 8 hours. */
  funding: string;
  /** Time left until the next funding. */
  nextFunding: string;
  setFundingRateMessage(message: Parameters<typeof createFundingRatesObject>[0]): void;
  resetFundingDetails(): void;
}

/** Texts of the selected contract's funding. */
export const useFundingStore = create<FundingState>((set) => ({
  ...NO_FUNDING,
  setFundingRateMessage(message) {
    const rates = createFundingRatesObject(message);
    set(
      createFundingRatesObjectFormatted(
        rates.estimatedFundingRate,
        rates.fundingRate,
        rates.nextFundingRealization,
      ),
    );
  },
  resetFundingDetails: () => set(NO_FUNDING),
}));
