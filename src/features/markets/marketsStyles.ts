import { StyleSheet } from 'react-native-unistyles';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { gutters } from '@/design-system/layout/gutters';

/** Two lines of text with some air. */
export const CARD_TEXT_HEIGHT = 40;
/** Of a contract in a list, with the padding around its texts. */
export const CARD_HEIGHT = CARD_TEXT_HEIGHT + 2 * gutters.sm1VPadding.paddingVertical;

/** A row whose contract cannot be traded as usual is tinted. */
export type CardVariant = 'tradingHalted' | 'underAuction' | undefined;

export const marketsStyles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  container: {
    backgroundColor: colors.main.bg.surfaceAlt,
    borderTopColor: colors.main.bg.primary,
    borderTopLeftRadius: cornerRadius['2xl'],
    borderTopRightRadius: cornerRadius['2xl'],
    borderTopWidth: 1,
    width: '100%',
  },
  contractCard: (variant: CardVariant) => ({
    borderRadius: cornerRadius.lg,
    width: SCREEN_WIDTH - scaleSize(24),
    // The tint reaches beyond the texts, which stay in line with those of other rows.
    ...(variant && {
      paddingHorizontal: spacing.xs,
      width: SCREEN_WIDTH - scaleSize(24) + 2 * spacing.xs,
    }),
    ...(variant === 'tradingHalted' && { backgroundColor: colors.negative.bg.muted }),
    ...(variant === 'underAuction' && { backgroundColor: colors.warning.bg.muted }),
  }),
  favIcon: { height: 16, top: 3, width: 16 },
  leverageTag: {
    backgroundColor: colors.brand.bg.muted,
    borderRadius: cornerRadius.md,
    height: 14,
    paddingHorizontal: spacing['2xs'],
  },
  symbolContainer: { width: '96%' },
  productTypeInfoBtn: {
    alignSelf: 'center',
    borderRadius: cornerRadius.pill,
    marginVertical: spacing.sm,
  },
  tabViewScene: { backgroundColor: colors.main.bg.subSurface, width: '100%' },
  webViewContainer: {
    backgroundColor: colors.main.bg.surfaceAlt,
    flex: 1,
    height: SCREEN_HEIGHT,
  },
}));

/** How a row shares its width among name, price and change. The headers above follow it. */
export const COLUMNS = {
  left: { width: '50%' },
  center: { alignItems: 'flex-end', justifyContent: 'center', width: '28%' },
  right: { alignItems: 'flex-end', justifyContent: 'flex-end', width: '22%' },
} as const;
