import { Dimensions, PixelRatio, Platform } from 'react-native';
import type { AppWindow, RememberWindow } from './contract';

const { width, height } = Dimensions.get('window');

export const appWindow: AppWindow = {
  width,
  height,
  pixelRatio: PixelRatio.get(),
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
};

/** A phone's window is known without a look at what it shows. */
export const rememberWindow: RememberWindow = () => {};
