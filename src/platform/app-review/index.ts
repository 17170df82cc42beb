import type { AppReview } from './contract';

export const appReview: AppReview = {
  isAvailable: async () => false,
  open: async () => {},
};
