import type { MouseEvent } from 'react';
import { ScrollView, TextInput, View } from 'react-native';
import type { KeyboardProviderProps, KeyboardScrollViewProps } from './contract';

// The fields of sheets ask for the field in use by a name that the browser's toolkit lacks.
const fields = TextInput.State as {
  currentlyFocusedInput?: unknown;
  currentlyFocusedField?(): unknown;
};
fields.currentlyFocusedInput ??= () => fields.currentlyFocusedField?.();

export const KeyboardProvider = ({ children }: KeyboardProviderProps) => children;

/** A browser moves the field in use above the keyboard by itself. */
export const KeyboardScrollView = ({ bottomOffset, isPage, ...props }: KeyboardScrollViewProps) => (
  <View style={FILL} {...{ onMouseDown: keepFocus }}>
    <ScrollView {...props} />
  </View>
);

const FILL = { flex: 1 };

/**
 * As on phones, a press on a button leaves the field in use alone. Its messages would appear or go
 * between the two halves of the press, and move the button away from under the finger.
 */
function keepFocus(event: MouseEvent<Element>) {
  if ((event.target as Element).closest('[role="button"], [role="link"]')) event.preventDefault();
}
