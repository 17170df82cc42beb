import { Dimensions, PixelRatio } from 'react-native';
import { UnistylesRuntime } from 'react-native-unistyles';
import type { AppWindow, RememberWindow } from './contract';

const { width, height } = Dimensions.get('window');

/** In a browser the client behaves as on Android. */
export const appWindow: AppWindow = {
  width,
  height,
  pixelRatio: PixelRatio.get(),
  platform: 'android',
};

/**
 * Every styled view asks for the window's size while it is drawn, and a browser lays the whole page out
 * anew to answer. That took a fifth of the time of opening a screen.
 */
export const rememberWindow: RememberWindow = () => {
  const read = () => ({ width: globalThis.innerWidth, height: globalThis.innerHeight });
  let size = read();
  // Before the listeners that draw anew for another size.
  globalThis.addEventListener?.('resize', () => (size = read()), { capture: true });
  Object.defineProperty(UnistylesRuntime, 'screen', { get: () => size });
};
