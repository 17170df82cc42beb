/*
 * Centres a result's contents in a column, spaced by the theme.
 */
import { StyleSheet } from 'react-native-unistyles';

export const resultStyles = StyleSheet.create(({ spacing }) => ({
  result: { alignItems: 'center', gap: spacing.xl },
  text: { textAlign: 'center' },
}));
