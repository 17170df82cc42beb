import { StyleSheet } from 'react-native-unistyles';

export const noticeContentContainerStyles = StyleSheet.create(({ spacing }) => ({
  /** The time left stands at the lower edge of the screen, or under a text that is longer. */
  content: { flex: 1, justifyContent: 'space-between' },
  texts: { gap: spacing.lg, padding: spacing.lg },
}));
