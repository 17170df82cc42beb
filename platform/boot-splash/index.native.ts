import * as SplashScreen from 'expo-splash-screen';
import type { BootSplash } from './contract';

const FADE_MS = 220;

let isVisible = true;
// Without this the splash goes with the first view, which may still be empty.
SplashScreen.preventAutoHideAsync().catch(() => {});

export const bootSplash: BootSplash = {
  isVisible: () => isVisible,
  hide({ fade }) {
    isVisible = false;
    SplashScreen.setOptions({ fade, duration: FADE_MS });
    SplashScreen.hide();
  },
};
