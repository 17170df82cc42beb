import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  /** Called with the text of a QR code as long as the back camera sees it, many times a second. */
  onScanned: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}
