/*
 * Selects each funding field separately, so a write to other fields redraws nobody.
 */
import { useFundingStore } from '../market-channels/fundingStore';

export const useFundingSocketSelectors = () => ({
  estimatedFunding: useFundingStore((state) => state.estimatedFunding),
  funding: useFundingStore((state) => state.funding),
  nextFunding: useFundingStore((state) => state.nextFunding),
});
