import { StyleSheet } from 'react-native-unistyles';

/** Screens that tell of a success above, and what comes next at the bottom. */
export const successStyles = StyleSheet.create(({ colors, spacing }) => ({
  screen: {
    backgroundColor: colors.main.bg.surfaceAlt,
    flex: 1,
    justifyContent: 'space-between',
    paddingBottom: spacing['3xl'],
    paddingHorizontal: spacing.lg,
    paddingTop: spacing['4hg'],
  },
  message: { alignItems: 'center', gap: spacing.lg },
  ways: { gap: spacing.lg },
  text: { textAlign: 'center' },
  link: { alignSelf: 'center' },
}));
