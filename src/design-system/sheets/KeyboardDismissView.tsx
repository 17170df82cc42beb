/*
 * Wraps content that holds inputs. The `Pressable` fills the whole view, so a tap that no child
 * takes ends there and dismisses the keyboard. Neither view is an accessibility element, since as
 * one it would hide its children from screen readers.
 */
import type { ReactNode } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isIOS } from '@/config/layout/platformValues';

interface KeyboardDismissViewProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Added to the overlap with the keyboard: at 100, an overlap of 300 makes room for 400.
   */
  keyboardVerticalOffset?: number;
  testID?: string;
}

/** Makes room for the keyboard. A tap beside the inputs puts it away. */
export const KeyboardDismissView = ({
  children,
  style,
  keyboardVerticalOffset,
  testID = 'keyboard-dismiss-view',
}: KeyboardDismissViewProps) => (
  <KeyboardAvoidingView
    accessible={false}
    behavior={isIOS ? 'padding' : 'height'}
    enabled
    keyboardVerticalOffset={keyboardVerticalOffset}
    style={[styles.view, style]}
    testID={testID}
  >
    <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.content}>
      {children}
    </Pressable>
  </KeyboardAvoidingView>
);
KeyboardDismissView.displayName = 'KeyboardDismissView';

const styles = StyleSheet.create({
  view: { backgroundColor: 'transparent', flex: 1 },
  content: { flex: 1 },
});
