import Constants from 'expo-constants';
import type { BuildManifest } from './contract';

/** What the app configuration put into the build. Bundles for browser and phones carry it alike. */
export const buildManifest: BuildManifest = { jsVersion: Constants.expoConfig?.extra?.jsVersion };
