import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { type RefObject, useEffect, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

interface SheetTextInputProps extends Omit<TextInputProps, 'value'> {
  /** Replaces what the user typed whenever it changes. Absent leaves the text alone. */
  forcedValue?: string;
  ref: RefObject<TextInput | null>;
}

/** The text input that the sheet around it keeps above the keyboard. It holds its own text. */
export function SheetTextInput({
  forcedValue,
  onChangeText,
  defaultValue = '',
  ref,
  ...rest
}: SheetTextInputProps) {
  const [text, setText] = useState(defaultValue);
  useEffect(() => {
    if (forcedValue !== undefined) setText(forcedValue);
  }, [forcedValue]);
  return (
    <BottomSheetTextInput
      {...rest}
      ref={(input) => {
        ref.current = input ?? null;
      }}
      onChangeText={(typed) => {
        setText(typed);
        onChangeText?.(typed);
      }}
      value={text}
    />
  );
}
