/*
 * Puts the caret of a text field behind the last character of the given string, through whichever
 * selection method the field has.
 */
import type { TextInput } from 'react-native';

/** Phones and browsers have different names for it. */
type AnyInput = Partial<Pick<TextInput, 'setSelection'>> & {
  setSelectionRange?(start: number, end: number): void;
  selectionStart?: number | null;
};

export function moveCaretToEnd(input: TextInput | null, { length }: string) {
  const field = input as AnyInput | null;
  if (!field) return;
  if (field.setSelectionRange) {
    // A selection that already starts at the end is left alone.
    if (field.selectionStart !== length) field.setSelectionRange(length, length);
  } else {
    field.setSelection?.(length, length);
  }
}
