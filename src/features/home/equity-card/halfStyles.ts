import { StyleSheet } from 'react-native-unistyles';

/** One of the two values side by side at the foot of the card. */
export const halfStyles = StyleSheet.create(({ spacing }) => ({
  half: {
    alignItems: 'flex-start',
    flexBasis: 0,
    flexGrow: 1,
    gap: spacing['3xs'],
    paddingHorizontal: spacing.md,
  },
}));
