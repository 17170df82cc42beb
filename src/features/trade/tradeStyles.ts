import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { gutters } from '@/design-system/layout/gutters';
import { radius } from '@/design-system/theme/sizes';

/** Shared by the screen, its header and the sheet about the account. */
export const tradeStyles = StyleSheet.create(({ legacy: { colors } }) => ({
  container: { backgroundColor: colors.appBackground, flex: 1 },
  accountName: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, ...gutters.xs2Gap },
  marginModeTag: {
    ...gutters.xs2HPadding,
    ...gutters.xs1VPadding,
    backgroundColor: colors.componentBackground,
    borderRadius: radius.rd1,
  },
  marginMode: { color: colors.warning },
  accountInfoDivider: {
    borderBottomColor: colors.separator,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingBottom: scaleSize(11),
  },
}));
