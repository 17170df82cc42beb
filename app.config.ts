import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const ANDROID_FIREBASE_FILE = './google-services.json';
const IOS_FIREBASE_FILE = './GoogleService-Info.plist';

const config: ExpoConfig = {
  name: 'Vantu Exchange India',
  slug: 'vantu-mobile',
  version,
  scheme: 'vedadavedizizuzoze',
  orientation: 'portrait',
  extra: { jsVersion: version },
  android: {
    package: process.env.APP_ID_ANDROID ?? 'com.vantu.exchange.india',
    // The device stores hold login tokens, which must not travel to another phone in a backup.
    allowBackup: false,
    googleServicesFile: existsSync(ANDROID_FIREBASE_FILE) ? ANDROID_FIREBASE_FILE : undefined,
  },
  ios: {
    bundleIdentifier: process.env.APP_ID_IOS ?? 'com.vantu.exchange.india',
    googleServicesFile: existsSync(IOS_FIREBASE_FILE) ? IOS_FIREBASE_FILE : undefined,
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { baseUrl: '/client' },
  plugins: ['expo-secure-store'],
};

export default config;
