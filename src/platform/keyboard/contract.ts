import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';

export interface KeyboardScrollViewProps extends ScrollViewProps {
  /** What stays visible between the field in use and the keyboard. */
  bottomOffset?: number;
  /**
   * The content is a page, which alone knows its field in use. On Android it gets the room above the
   * keyboard and scrolls there by itself; iOS sees to that.
   */
  isPage?: boolean;
}

/** Stands around all screens and follows the keyboard. */
export interface KeyboardProviderProps {
  children: ReactNode;
}
