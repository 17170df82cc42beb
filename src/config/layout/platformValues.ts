import { appWindow } from '@/platform/window';

export const PLATFORM = appWindow.platform;
export const isAndroid = PLATFORM === 'android';
export const isIOS = PLATFORM === 'ios';

/** The size of the window at start, in layout units. It does not follow a rotation. */
export const SCREEN_WIDTH = appWindow.width;
export const SCREEN_HEIGHT = appWindow.height;
/** Physical pixels per layout unit. */
export const { pixelRatio } = appWindow;

export const isPortrait = () => SCREEN_HEIGHT >= SCREEN_WIDTH;
export const isLandscape = () => SCREEN_WIDTH >= SCREEN_HEIGHT;

const longerSidePixels = Math.max(SCREEN_WIDTH, SCREEN_HEIGHT) * pixelRatio;
export const isTablet =
  (pixelRatio < 2 && longerSidePixels >= 1000) || (pixelRatio === 2 && longerSidePixels >= 1920);

/** Whether the scripts were compiled to bytecode ahead of time. */
export const isHermes = () => 'HermesInternal' in globalThis;
