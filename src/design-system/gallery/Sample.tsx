import type { ReactNode } from 'react';
import { View } from 'react-native';
import { XSmR } from '../text/Text';

/** One state of a control with its name above it. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ gap: 4 }}>
    <XSmR color="main.text.secondary">{name}</XSmR>
    {children}
  </View>
);
