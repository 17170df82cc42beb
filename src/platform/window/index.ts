import { Dimensions, PixelRatio } from 'react-native';
import type { AppWindow } from './contract';

const { width, height } = Dimensions.get('window');

/** In a browser the client behaves as on Android. */
export const appWindow: AppWindow = {
  width,
  height,
  pixelRatio: PixelRatio.get(),
  platform: 'android',
};
