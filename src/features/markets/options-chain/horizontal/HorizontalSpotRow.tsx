/*
 * Draws the strip that marks the spot price between the strikes: the compact price first, then a
 * thin line that fills the rest of the width. It keeps no state and passes its props on unchanged.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { Numeric } from '@/calculations/numeric';
import { testProps } from '@/design-system/layout/testProps';
import { spotRowHeight } from '../chainSizes';
import { SpotComponent } from '../SpotComponent';

interface HorizontalSpotRowProps {
  activeUnderlying: string;
  /**
   * May be missing; it is handed on as it is, and SpotComponent has to deal with that.
   */
  spotPrice?: Numeric;
}

/** The price of the underlying in the column of strikes, and a line from there on. */
export const HorizontalSpotRow = (spot: HorizontalSpotRowProps) => (
  <View style={styles.strip} {...testProps('sticky-spot-price-container')}>
    <SpotComponent {...spot} compact />
    <View style={styles.line} />
  </View>
);

/**
 * The height is a shared constant, so the strip stays equally high with or without a price.
 */
const styles = StyleSheet.create(({ colors }) => ({
  strip: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.surfaceAlt,
    borderBottomWidth: 1,
    borderColor: colors.divider.primary,
    flexDirection: 'row',
    height: spotRowHeight,
  },
  line: { backgroundColor: colors.misc.uiItems.highContrastBg, flex: 1, height: 1 },
}));
