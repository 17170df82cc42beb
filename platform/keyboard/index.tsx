import { ScrollView } from 'react-native';
import type { KeyboardProviderProps, KeyboardScrollViewProps } from './contract';

export const KeyboardProvider = ({ children }: KeyboardProviderProps) => children;

/** A browser moves the field in use above the keyboard by itself. */
export const KeyboardScrollView = ({ bottomOffset, ...props }: KeyboardScrollViewProps) => (
  <ScrollView {...props} />
);
