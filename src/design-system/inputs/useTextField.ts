/*
 * Turns the common props of the text inputs into props for the native input, and adds a ref, a
 * focus function, the focus state and a border style. Typed text first loses its blanks, then has
 * to match the number pattern if there is one, and only then reaches the caller. The component
 * using the hook must attach `inputRef` and set `value` on the input itself, as `inputProps`
 * contains neither.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { VALID_DECIMAL_NUM, VALID_NUMBER_ONLY } from '@/calculations/format/inputRules';
import { isEmpty } from '@/config/values/valueTests';
import { noteTyping } from '../screen/doubleTaps';
import { textFieldStyles } from './textFieldStyles';

/**
 * A pattern judges the text after every change and not just the finished number, so the decimal
 * one has to accept steps on the way such as `0.` and an empty text.
 */
const NUMBERS = {
  integer: { pattern: VALID_NUMBER_ONLY, keyboardType: 'number-pad' },
  decimal: { pattern: VALID_DECIMAL_NUM, keyboardType: 'decimal-pad' },
} as const;

export interface TextFieldProps extends Omit<TextInputProps, 'editable' | 'secureTextEntry'> {
  value?: string;
  /** Only lets numbers through. */
  inputNumberType?: keyof typeof NUMBERS;
  /** Blanks are taken out of every text unless the field is for free text. */
  keepBlanks?: boolean;
  isSecure?: boolean;
  disabled?: boolean;
  borderColor?: 'error' | 'primary';
  borderOnFocus?: boolean;
  isFocusedOnMount?: boolean;
}

/** What the text inputs have in common: focus, filters and border. */
export function useTextField({
  value,
  onChangeText,
  placeholder,
  inputNumberType,
  keyboardType,
  onKeyPress,
  keepBlanks = false,
  isSecure,
  disabled = false,
  autoCorrect = false,
  borderColor,
  borderOnFocus = false,
  isFocusedOnMount = false,
  onFocus,
  onBlur,
  ...rest
}: TextFieldProps) {
  const inputRef = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const number = inputNumberType && NUMBERS[inputNumberType];

  // Serves presses beside the input. It sets the state itself, so label and border need not wait
  // for the native focus event.
  function focus() {
    if (disabled) return;
    inputRef.current?.focus();
    setIsFocused(true);
  }

  // `disabled` is a dependency, so a field that was disabled on mount takes the focus once it is
  // enabled.
  useEffect(() => {
    if (!isFocusedOnMount || disabled) return;
    inputRef.current?.focus();
    setIsFocused(true);
  }, [isFocusedOnMount, disabled]);

  const inputProps = {
    ...rest,
    // A filled field shows no placeholder that could name it.
    accessibilityLabel: rest.accessibilityLabel ?? placeholder,
    autoCorrect,
    editable: !disabled,
    keyboardType: number?.keyboardType ?? keyboardType,
    placeholder: isFocused || !isEmpty(value) ? '' : placeholder,
    secureTextEntry: isSecure,
    onBlur(event) {
      if (disabled) return;
      setIsFocused(false);
      onBlur?.(event);
    },
    onChangeText(text) {
      if (disabled) return;
      noteTyping();
      // `\s` covers tabs and line breaks too. Blanks go before the pattern is tested, so a pasted
      // `1 000.25` passes as `1000.25`.
      const cleaned = keepBlanks ? text : text.replace(/\s/g, '');
      // A refused text is dropped without telling the caller, whose value then stays as it was.
      if (!number || number.pattern.test(cleaned)) onChangeText?.(cleaned);
    },
    onFocus(event) {
      if (disabled) return;
      setIsFocused(true);
      onFocus?.(event);
    },
    onKeyPress(event) {
      if (!number) {
        onKeyPress?.(event);
        return;
      }
      if (isTypedCharacter(event.nativeEvent)) {
        const next = `${value ?? ''}${event.nativeEvent.key}`.trim();
        // With the value `1.5`, the key `.` would give `1.5.` and is held back, while `5` gives
        // `1.55` and goes through.
        if (!number.pattern.test(next)) event.preventDefault();
      }
    },
  } satisfies TextInputProps;

  // Without a `borderColor` this is undefined and the row keeps its transparent border. With one,
  // the colour shows all the time unless `borderOnFocus` ties it to the focus.
  const border = BORDERS[borderColor ?? 'none'];
  return {
    borderStyle: border && (isFocused || !borderOnFocus) && textFieldStyles[border],
    focus,
    inputProps,
    inputRef,
    isFocused,
  };
}

const BORDERS = {
  error: 'containerFocusedError',
  primary: 'containerFocused',
  none: undefined,
} as const;

/** Browsers report keys that move the cursor or paste too. Those must keep working. */
function isTypedCharacter(event: { key: string; ctrlKey?: boolean; metaKey?: boolean }) {
  // `Backspace` and `Tab` are reported by names longer than one character. Pasting reports a plain
  // `v`, which only the modifier key tells from a typed letter.
  return event.key.length === 1 && !event.ctrlKey && !event.metaKey;
}
