import { Platform } from 'react-native';
import {
  KeyboardAwareScrollView,
  KeyboardProvider as Provider,
} from 'react-native-keyboard-controller';
import { UnistylesRuntime } from 'react-native-unistyles';
import type { KeyboardProviderProps, KeyboardScrollViewProps } from './contract';

export const KeyboardProvider = ({ children }: KeyboardProviderProps) => (
  // The client draws behind the system's bars anyway, and must go on doing so.
  <Provider statusBarTranslucent navigationBarTranslucent>
    {children}
  </Provider>
);

export function KeyboardScrollView({ isPage, ...props }: KeyboardScrollViewProps) {
  if (!isPage || Platform.OS !== 'android') return <KeyboardAwareScrollView {...props} />;
  // The keyboard's height counts from the window's edge, and the client ends above the system's bar.
  const barHeight = UnistylesRuntime.insets.bottom;
  return <KeyboardAwareScrollView {...props} mode="layout" extraKeyboardSpace={-barHeight} />;
}
