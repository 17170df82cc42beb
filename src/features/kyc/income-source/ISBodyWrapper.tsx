/*
 * Lays out one step of the income declaration: a scrolling area with the description and the
 * fields, and a fixed footer with the button. The footer is a sibling of the scroll view, so long
 * content never pushes it away. Taps on controls work while the keyboard is open.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BsR } from '@/design-system/text/Text';
import { KeyboardScrollView } from '@/platform/keyboard';

interface ISBodyWrapperProps {
  description: string;
  /** Stays at the bottom of the screen. */
  button: ReactNode;
  children: ReactNode;
}

/** A step of the declaration. */
export const ISBodyWrapper = ({ description, button, children }: ISBodyWrapperProps) => (
  <>
    <KeyboardScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <BsR color="main.text.secondary">{description}</BsR>
      {children}
    </KeyboardScrollView>
    <View style={styles.footer}>{button}</View>
  </>
);

const styles = StyleSheet.create(({ spacing }) => ({
  content: { gap: spacing.lg, padding: spacing.lg },
  footer: { padding: spacing.lg },
}));
