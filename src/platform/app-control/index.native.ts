import { reloadAppAsync } from 'expo';
import { BackHandler } from 'react-native';
import type { AppControl } from './contract';

export const appControl: AppControl = {
  // Does nothing on iOS, where no app may close itself.
  exit: () => BackHandler.exitApp(),
  restart: () => void reloadAppAsync('Asked for by the user'),
};
