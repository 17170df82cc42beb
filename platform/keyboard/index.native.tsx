import {
  KeyboardAwareScrollView,
  KeyboardProvider as Provider,
} from 'react-native-keyboard-controller';
import type { KeyboardProviderProps, KeyboardScrollViewProps } from './contract';

export const KeyboardProvider = ({ children }: KeyboardProviderProps) => (
  // The client draws behind the system's bars anyway, and must go on doing so.
  <Provider statusBarTranslucent navigationBarTranslucent>
    {children}
  </Provider>
);

export const KeyboardScrollView = (props: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView {...props} />
);
