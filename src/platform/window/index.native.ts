import { Dimensions, PixelRatio, Platform } from 'react-native';
import type { AppWindow } from './contract';

const { width, height } = Dimensions.get('window');

export const appWindow: AppWindow = {
  width,
  height,
  pixelRatio: PixelRatio.get(),
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
};
