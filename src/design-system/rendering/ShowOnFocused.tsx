import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** Builds its children anew each time their screen comes to the front. */
export const ShowOnFocused = ({ children }: { children?: ReactNode }) =>
  useIsFocused() ? children : null;
