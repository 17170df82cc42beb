/*
 * Theme-dependent styles for a banner, for the area around it and for the footer button of a
 * sheet.
 */
import { StyleSheet } from 'react-native-unistyles';
import { gutters } from '../layout/gutters';
import { radius } from '../theme/sizes';

/**
 * `container` adds up its margins from two flags, and a false flag spreads nothing. With both true
 * there are side and top margins but no bottom one; with only `sideMargins`, side and bottom
 * margins.
 */
export const commonBannerStyles = StyleSheet.create((theme) => ({
  cardContainer: {
    ...gutters.sm1Padding,
    backgroundColor: theme.colors.warning.bg.muted,
    borderColor: theme.colors.warning.border.muted,
    borderRadius: radius.rd6,
    borderWidth: 1,
  },
  contentIcon: gutters.xs3RMargin,
  bannerPressable: { flex: 1 },
  /** Around a banner: on a page of its own colour, or nested in a darker one. */
  container: (sideMargins: boolean, nested: boolean) => ({
    ...(sideMargins && gutters.sm2HMargin),
    ...(nested && gutters.sm1TMargin),
    ...(sideMargins && !nested && gutters.sm2BMargin),
    backgroundColor: nested ? theme.colors.main.bg.subSurface : theme.colors.main.bg.surface,
  }),
  bannerSheetFooterBtn: { backgroundColor: theme.colors.main.bg.secondaryAlt },
  bannerSheetFooterBtnTxt: { color: theme.colors.main.text.primary },
}));
