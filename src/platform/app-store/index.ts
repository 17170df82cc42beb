import Constants from 'expo-constants';
import type { AppStore } from './contract';

/** A browser always loads the newest client: there is no later version to tell of. */
export const appStore: AppStore = {
  appId: '',
  installedVersion: Constants.expoConfig?.version,
  readLatestVersion: () => Promise.reject(new Error('Browsers have no application store.')),
};
