import Constants from 'expo-constants';
import type { BuildManifest } from './contract';

const extra = Constants.expoConfig?.extra;

/** What the app configuration put into the build. Bundles for browser and phones carry it alike. */
export const buildManifest: BuildManifest = {
  jsVersion: extra?.jsVersion,
  hasFirebase: extra?.hasFirebase === true,
};
