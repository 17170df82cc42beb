import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** What stays visible between the field in use and the keyboard. */
  bottomOffset?: number;
}

/** Stands around all screens and follows the keyboard. */
export interface KeyboardProviderProps {
  children: ReactNode;
}
