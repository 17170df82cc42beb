import Constants from 'expo-constants';
import type { AppStore } from './contract';

const { version, android } = Constants.expoConfig ?? {};

/** A browser always loads the newest client, so there is no later version to tell of. */
export const appStore: AppStore = {
  appId: android?.package ?? '',
  installedVersion: version,
  readLatestVersion: () => Promise.reject(new Error('Browsers have no application store.')),
  playStorePage: (id) => `https://play.google.com/store/apps/details?id=${encodeURIComponent(id)}`,
};
