import { existsSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { loadBuildSettings } from './scripts/buildSettings.cjs';
import sharedApps from './src/shell/device/files/sharedApps.json';

// Whatever tool builds the app reads this file first.
loadBuildSettings();

/** Stores take a release only with a higher number than the last. Android's ends at 2,100,000,000. */
function buildNumberOf(release: string): number {
  const parts = /^(\d{1,4})\.(\d{1,3})\.(\d{1,3})$/.exec(release)?.slice(1).map(Number);
  const [major = 0, minor = 0, patch = 0] = parts ?? [];
  if (!parts || major > 2099) throw new Error(`No build number follows from version ${release}`);
  return major * 1_000_000 + minor * 1_000 + patch;
}
const buildNumber = buildNumberOf(version);

/** Push messages, remote configuration and crash logs need these files of your Firebase project. */
const firebaseFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const hasFirebase = existsSync(firebaseFiles.android) && existsSync(firebaseFiles.ios);

const localExchange = process.env.EXPO_PUBLIC_SANDBOX ?? '';

/** What happens on the local exchange is kept from the service. */
const engagement = {
  appId: localExchange ? '' : process.env.EXPO_PUBLIC_MOENGAGE_APP_ID,
  dataCenter: process.env.MOENGAGE_DATA_CENTER || 1,
};

/** Google's sign-in page hands the user back to the iOS app under this scheme. Without it the app ends. */
const googleScheme = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID?.split('.').reverse().join('.');
const googleSignIn: ExpoConfig['plugins'] = googleScheme
  ? [['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }]]
  : [];

const firebase: ExpoConfig['plugins'] = hasFirebase
  ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics']
  : [];

/** Wherever the web application may come from. */
const webApplications = Object.entries(process.env)
  .filter(([name]) => /^EXPO_PUBLIC_\w+_WEB$/.test(name))
  .map(([, address]) => address)
  .concat(localExchange)
  .filter(Boolean);

/** Mail, calls and payments: a link to them is passed on only if the app may see who opens it. */
const LINKS_OF_PAGES = ['mailto', 'tel', 'upi'];

/** Drawn by `scripts/drawImages.mjs`. */
const pictures = './src/assets/icon';

const config: ExpoConfig = {
  name: 'Vantu Exchange India',
  slug: 'vantu-mobile',
  version,
  scheme: 'vedadavedizizuzoze',
  orientation: 'portrait',
  icon: `${pictures}/appIcon.png`,
  extra: { jsVersion: version, hasFirebase },
  android: {
    versionCode: buildNumber,
    package: process.env.APP_ID_ANDROID ?? 'com.vantu.exchange.india',
    adaptiveIcon: {
      backgroundColor: '#191A1F',
      foregroundImage: `${pictures}/appIconAndroid.png`,
      monochromeImage: `${pictures}/appIconOneColour.png`,
    },
    // Android refuses, without asking the user, what an app has not declared.
    permissions: [
      'android.permission.CAMERA',
      'android.permission.POST_NOTIFICATIONS',
      // A page that records a video for an identity check gets the camera only together with the sound.
      'android.permission.RECORD_AUDIO',
      'android.permission.MODIFY_AUDIO_SETTINGS',
    ],
    // Drawing over other apps: in the template for developers, and alarming in an app that holds money.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    // The device stores hold login tokens, which must not travel to another phone in a backup.
    allowBackup: false,
    googleServicesFile: hasFirebase ? firebaseFiles.android : undefined,
  },
  ios: {
    buildNumber: String(buildNumber),
    bundleIdentifier: process.env.APP_ID_IOS ?? 'com.vantu.exchange.india',
    googleServicesFile: hasFirebase ? firebaseFiles.ios : undefined,
    // Without it no push message reaches the app.
    entitlements: hasFirebase ? { 'aps-environment': 'production' } : undefined,
    infoPlist: {
      // Without it iOS wakes the app for no push message, and its background handler never runs.
      ...(hasFirebase && { UIBackgroundModes: ['remote-notification'] }),
      // Without both, nobody but the client finds the files that it saves.
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      LSApplicationQueriesSchemes: ['fb', 'instagram', 'tg', 'twitter', 'whatsapp', 'upi'],
      NSCameraUsageDescription: 'For identity checks and for signing in on another device by code.',
      // iOS ends an app that records a video without it, also from a page's choice of files.
      NSMicrophoneUsageDescription: 'For the sound of videos that you record for identity checks.',
      // Instagram takes a shared picture out of the library. Asking for that without a reason ends the app.
      NSPhotoLibraryUsageDescription: 'To hand pictures that you share to Instagram.',
      NSPhotoLibraryAddUsageDescription: 'To save pictures that you download.',
      NSUserTrackingUsageDescription: 'To learn which advertisements lead people to the app.',
    },
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { baseUrl: '/client' },
  plugins: [
    [
      'expo-splash-screen',
      {
        backgroundColor: '#191A1F',
        image: `${pictures}/startPicture.png`,
        imageWidth: 100,
      },
    ],
    // The client's own colour shows behind the system's buttons.
    ['expo-navigation-bar', { enforceContrast: false }],
    ['./scripts/prebuild/withPlainHttp.cjs', { isAllowed: localExchange.startsWith('http:') }],
    './scripts/prebuild/withWritesSentOnce.cjs',
    ['./scripts/prebuild/withNotificationIcon.cjs', { picture: `${pictures}/notification.png` }],
    './scripts/prebuild/withOwnBackupRules.cjs',
    ['./scripts/prebuild/withEngagementStart.cjs', engagement],
    './scripts/prebuild/withOlderPackages.cjs',
    './scripts/prebuild/withStaticFrameworks.cjs',
    ['./scripts/prebuild/withCameraForOwnPages.cjs', { addresses: webApplications }],
    [
      './scripts/prebuild/withSharedApps.cjs',
      { packages: Object.values(sharedApps), schemes: LINKS_OF_PAGES },
    ],
    // The browser finds the same files through `public/fonts/fonts.css`.
    [
      'expo-font',
      {
        fonts: ['Regular', 'SemiBold', 'Bold'].map((face) => `./public/fonts/Aileron-${face}.ttf`),
      },
    ],
    'expo-apple-authentication',
    'expo-camera',
    // Without biometric prompts the store needs no permission of its own.
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: true }],
    [
      'react-native-permissions',
      {
        iosPermissions: [
          'AppTrackingTransparency',
          'Camera',
          'Notifications',
          'PhotoLibraryAddOnly',
        ],
      },
    ],
    ...googleSignIn,
    ...firebase,
  ],
};

export default config;
