import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { gutters } from '@/design-system/layout/gutters';

export const infoTabStyles = StyleSheet.create(({ legacy: { colors } }) => ({
  panel: { backgroundColor: colors.componentBackground },
  /** In full screen the tabs take all that the header leaves. */
  expanded: { flex: 1 },
  preview: { height: scaleSize(200) },
  bar: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  tabButtonsContainer: { backgroundColor: colors.componentBackground, ...gutters.xs2LMargin },
  /** The chosen tab does not stand out while its content is hidden. */
  activeTabButton: { backgroundColor: 'transparent', borderColor: 'transparent', borderRadius: 0 },
  toggles: { alignItems: 'center', flexDirection: 'row', ...gutters.md1Gap, ...gutters.sm1RMargin },
  infoSectionTitle: { ...gutters.md1TMargin, ...gutters.sm1BMargin },
  content: { ...gutters.sm1HPadding, backgroundColor: colors.componentBackground },
  list: { flex: 1 },
  footer: { alignItems: 'center', height: scaleSize(32), justifyContent: 'center' },
}));
