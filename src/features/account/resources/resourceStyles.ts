import { StyleSheet } from 'react-native-unistyles';
import { gutters } from '@/design-system/layout/gutters';
import { borderWidth, radius } from '@/design-system/theme/sizes';

/** Shared by the screens that list links. */
export const resourceStyles = StyleSheet.create(({ colors: { divider, main } }) => ({
  wrapper: { backgroundColor: main.bg.surfaceAlt, flex: 1 },
  container: { ...gutters.sm2HPadding, backgroundColor: main.bg.surface, flex: 1 },

  sectionContainer: gutters.xs3VPadding,
  sectionTitle: { ...gutters.sm1BPadding, ...gutters.xs3TMargin },
  sectionContent: { backgroundColor: main.bg.primary, borderRadius: radius.rd8 },

  resourceItem: {
    ...gutters.sm2Padding,
    alignItems: 'center',
    borderBottomColor: divider.primary,
    borderBottomWidth: borderWidth.b1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
  },
  resourceItemContent: { flex: 1, flexDirection: 'row' },
  /** A single line stands in the middle of its icon. */
  resourcesItemTextContainer: {
    ...gutters.sm1HPadding,
    flex: 1,
    justifyContent: 'center',
    minHeight: 24,
  },

  resourceGridItem: {
    ...gutters.sm2VPadding,
    ...gutters.xs3HPadding,
    alignItems: 'center',
    width: '25%',
  },
  resourceGridItemTitle: { ...gutters.sm1TPadding, textAlign: 'center' },

  socialLink: {
    alignItems: 'center',
    borderBottomColor: divider.primary,
    borderBottomWidth: borderWidth.b1,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  socialLinkContent: {
    ...gutters.sm2Padding,
    alignItems: 'center',
    flexDirection: 'row',
    width: '100%',
  },
  socialLinkIcon: { alignSelf: 'flex-start' },
  socialLinkTextContainer: { ...gutters.sm1HPadding, flex: 1 },

  withoutBorder: { borderBottomWidth: 0 },
}));
