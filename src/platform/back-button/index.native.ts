/*
 * Passes the phone's back presses to the subscriber, after clearing the spot of the last press,
 * which a press of this button lacks.
 */
import { BackHandler } from 'react-native';
import { lastPress } from '../presses/lastPress';
import type { BackButton } from './contract';

export const backButton: BackButton = {
  subscribe(onPress) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      lastPress.spot = undefined;
      return onPress();
    });
    return () => subscription.remove();
  },
};
