import { StyleSheet } from 'react-native-unistyles';

/** Keeps the error under a field in sight together with the field. */
export const FIELD_TO_KEYBOARD = 72;

export const authScreenStyles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.main.bg.surfaceAlt },
  content: {
    gap: spacing.xl,
    paddingBottom: spacing['3xl'],
    paddingHorizontal: spacing.lg,
    paddingTop: spacing['2xl'],
  },
  form: { gap: spacing.lg },
  link: { alignSelf: 'flex-start' },
  underButton: { marginTop: spacing.xs },
  info: { backgroundColor: colors.main.bg.primaryAlt },
}));
