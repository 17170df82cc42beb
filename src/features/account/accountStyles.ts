import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { gutters } from '@/design-system/layout/gutters';
import { borderWidth, radius } from '@/design-system/theme/sizes';

/** Shared by the screens of the account. */
export const accountStyles = StyleSheet.create(({ colors: { divider, main }, spacing }) => ({
  wrapper: { backgroundColor: main.bg.surface, flex: 1 },
  scrollView: { flex: 1 },
  /** Of what scrolls. A colour here would stay behind on phones when the theme changes. */
  container: {
    ...gutters.sm2HPadding,
    ...gutters.sm1TPadding,
    ...gutters.lg1BPadding,
  },

  sectionContainer: gutters.xs3VPadding,
  sectionContent: {
    backgroundColor: main.bg.primary,
    borderRadius: radius.rd8,
  },
  sectionSubTitle: gutters.xs1LPadding,

  accountItem: {
    ...gutters.sm2Padding,
    alignItems: 'center',
    borderBottomColor: divider.primary,
    borderBottomWidth: borderWidth.b1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
  },
  accountItemContent: { alignItems: 'center', flexDirection: 'row' },
  accountItemWithTwoCheckbox: { ...gutters.md1LPadding, flex: 0.7 },

  logoutButton: { borderBottomWidth: 0, justifyContent: 'center' },
  themeSwitchButton: {
    ...gutters.sm2Gap,
    ...gutters.xs1VPadding,
    ...gutters.xs2HPadding,
    borderColor: divider.primary,
    borderRadius: 40,
    borderWidth: borderWidth.b1,
    flexDirection: 'row',
  },
  button: {
    ...gutters.md1HPadding,
    ...gutters.sm1TMargin,
    height: scaleSize(36, 'height'),
  },
  versionLabel: { marginVertical: spacing.md, textAlign: 'center' },
}));
