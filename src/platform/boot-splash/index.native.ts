/*
 * Steers the system's splash screen and keeps a flag of its own for visibility, which turns false
 * before the fade has run.
 */
import * as SplashScreen from 'expo-splash-screen';
import type { BootSplash } from './contract';

const FADE_MS = 220;

let isVisible = true;

export const bootSplash: BootSplash = {
  keep: () => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  isVisible: () => isVisible,
  hide({ fade }) {
    isVisible = false;
    SplashScreen.setOptions({ fade, duration: FADE_MS });
    SplashScreen.hide();
  },
};
