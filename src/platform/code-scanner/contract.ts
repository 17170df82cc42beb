import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  /** Called with the text of a QR code as long as the back camera sees it, many times a second. */
  onScanned: (text: string) => void;
  /** A browser has to fetch the scanner first: stands in its place while there is no connection. */
  offlineNote: ReactNode;
  style?: StyleProp<ViewStyle>;
}
