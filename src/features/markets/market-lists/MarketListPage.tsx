import type { ReactNode } from 'react';
import { View } from 'react-native';
import { gutters } from '@/design-system/layout/gutters';
import { marketsStyles } from '../marketsStyles';

interface MarketListPageProps {
  /** Above the names of the columns. */
  strip?: ReactNode;
  header?: ReactNode;
  children: ReactNode;
}

/** A tab with a list of contracts: what chooses and sorts them, and the list. */
export const MarketListPage = ({ strip, header, children }: MarketListPageProps) => (
  <View style={[marketsStyles.container, PAGE]}>
    {strip && <View style={gutters.sm1TPadding}>{strip}</View>}
    {header && <View style={[gutters.sm2HPadding, gutters.sm1VPadding]}>{header}</View>}
    {children}
  </View>
);

const PAGE = { flex: 1, overflow: 'hidden' } as const;
