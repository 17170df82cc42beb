/*
 * Holds the styles shared by all steps of the profile edit flow, built from the theme so that
 * colours and spacing follow it. The input box changes its border through a variant that the input
 * step selects.
 */
import { StyleSheet } from 'react-native-unistyles';
import { radius } from '@/design-system/theme/sizes';
import { typeFace } from '@/design-system/theme/typography';

/**
 * Shared by the input box and the buttons, so that they stay equally tall.
 */
const CONTROL_HEIGHT = 44;
/**
 * The country prefix and the typed digits use the same size, so that they read as one number.
 */
const VALUE_SIZE = 16;

/**
 * The typed text fills the box in height and has no vertical padding of its own, so the box alone
 * sets the size. The retry button takes its height from statusButton and adds only colours, so it
 * needs both styles.
 */
export const editProfileStyles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.main.bg.surfaceAlt, flex: 1 },
  content: { gap: spacing.xl, padding: spacing.lg },
  button: { height: CONTROL_HEIGHT },

  steps: { flex: 1, gap: spacing.lg },
  step: { flexDirection: 'row', gap: spacing.sm },
  stepText: { flexShrink: 1 },

  inputBox: {
    alignItems: 'center',
    borderColor: colors.brand.border.primary,
    borderRadius: radius.rd1,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    height: CONTROL_HEIGHT,
    paddingHorizontal: spacing.md,
    variants: { hasError: { true: { borderColor: colors.negative.border.primary } } },
  },
  prefix: { fontSize: VALUE_SIZE },
  input: {
    color: colors.main.text.primary,
    flex: 1,
    fontFamily: typeFace.regular,
    fontSize: VALUE_SIZE,
    height: '100%',
    paddingVertical: 0,
    // The box shows the focus.
    _web: { outlineStyle: 'none' },
  },

  status: {
    alignItems: 'center',
    flex: 1,
    gap: spacing['2xl'],
    justifyContent: 'center',
    padding: spacing.lg,
  },
  statusText: { textAlign: 'center' },
  statusButton: { height: CONTROL_HEIGHT, width: 150 },
  retryButton: {
    backgroundColor: 'transparent',
    borderColor: colors.negative.border.primary,
  },
  retryTitle: { color: colors.negative.text.primary },
}));
