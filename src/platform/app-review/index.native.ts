import type { AppReview } from './contract';

const load = async () => (await import('react-native-in-app-review')).default;

export const appReview: AppReview = {
  isAvailable: async () => (await load()).isAvailable(),
  async open() {
    await (await load()).RequestInAppReview();
  },
};
