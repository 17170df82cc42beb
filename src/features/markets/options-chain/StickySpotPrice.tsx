/*
 * Lays the full form of the spot price between two thin lines in a strip of fixed height. The memo
 * compares the underlying and the price, so renders of the parent that change neither leave the
 * strip alone.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { Numeric } from '@/calculations/numeric';
import { testProps } from '@/design-system/layout/testProps';
import { spotRowHeight } from './chainSizes';
import { SpotComponent } from './SpotComponent';

interface StickySpotPriceProps {
  activeUnderlying: string;
  spotPrice?: Numeric;
}

/** A line across the T-shape with the price of the underlying in its middle. */
export const StickySpotPrice = memo(function StickySpotPrice(spot: StickySpotPriceProps) {
  // Both lines have `flex: 1` and share the remaining width equally, which keeps the bubble in the
  // middle however long its price grows.
  return (
    <View style={styles.strip} {...testProps('sticky-spot-wrapper')}>
      <View style={styles.line} />
      <SpotComponent {...spot} />
      <View style={styles.line} />
    </View>
  );
});

const styles = StyleSheet.create(({ colors }) => ({
  strip: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.surfaceAlt,
    flexDirection: 'row',
    height: spotRowHeight,
  },
  line: { backgroundColor: colors.misc.uiItems.highContrastBg, flex: 1, height: 1 },
}));
