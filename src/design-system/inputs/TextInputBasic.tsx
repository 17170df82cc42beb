/*
 * Renders a bordered text field with optional accessories, either as a plain TextInput or as the
 * input of the bottom sheet package. useTextField supplies focus, filters and border. Within a
 * sheet, useOwnText sits between that hook and the caller: accepted text is stored and shown at
 * once, then reported. Outside a sheet the caller's `value` is shown and the own text stays
 * unused.
 */
import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import type { ReactElement } from 'react';
import { type StyleProp, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { useUnistyles, withUnistyles } from 'react-native-unistyles';
import { TouchableWithoutFeedback } from './TouchableWithoutFeedback';
import { textFieldStyles } from './textFieldStyles';
import { useOwnText } from './useOwnText';
import { type TextFieldProps, useTextField } from './useTextField';

// Components of other packages do not know the styles of our sheets by themselves.
const SheetTextInput = withUnistyles(BottomSheetTextInput);

type Accessory = ReactElement | ((props: object) => ReactElement | null);

export interface TextInputBasicProps extends TextFieldProps {
  inputHeight?: 'md' | 'sm';
  accessoryLeft?: Accessory;
  accessoryRight?: Accessory;
  /** Within a bottom sheet the input holds its own text. This writes `value` into it. */
  setForceValue?: boolean;
  /** Needed within a bottom sheet, so that the sheet follows the keyboard. */
  bottomSheetTextEnabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID: string;
}

export function TextInputBasic({
  inputHeight = 'md',
  accessoryLeft,
  accessoryRight,
  setForceValue = false,
  bottomSheetTextEnabled = false,
  textStyle,
  containerStyle,
  placeholderTextColor,
  underlineColorAndroid,
  testID,
  ...props
}: TextInputBasicProps) {
  const { theme } = useUnistyles();
  // Undefined means that nothing is forced, while an empty string is a forced text like any other.
  // With `setForceValue` an absent `value` therefore empties the field.
  const own = useOwnText(bottomSheetTextEnabled && setForceValue ? (props.value ?? '') : undefined);
  const ownProps = {
    value: own.text,
    // useTextField calls this after filtering, so a refused text such as `12a` in a decimal field
    // reaches neither the own text nor the caller.
    onChangeText(text: string) {
      own.type(text);
      props.onChangeText?.(text);
    },
  };
  // The own pair is spread last, so that within a sheet the placeholder and the key filter go by
  // the text on screen and not by the caller's `value`, which may lag behind.
  const { borderStyle, focus, inputProps, inputRef } = useTextField({
    ...props,
    ...(bottomSheetTextEnabled && ownProps),
  });
  // `inputProps` holds no `value`, so each of the two inputs below has to set its own.
  const common = {
    ...inputProps,
    placeholderTextColor: placeholderTextColor ?? theme.legacy.colors.placeHolder,
    style: [textFieldStyles.basicInputText, textStyle],
    underlineColorAndroid: underlineColorAndroid ?? theme.colors.main.bg.primaryAlt,
  };
  return (
    <TouchableWithoutFeedback focusable={false} onPress={focus} style={containerStyle}>
      <View
        style={[
          textFieldStyles.basicInputContainer,
          borderStyle,
          inputHeight === 'sm'
            ? textFieldStyles.containerHeightSm
            : textFieldStyles.containerHeightMd,
        ]}
      >
        {accessoryLeft && <View pointerEvents="box-none">{accessoryOf(accessoryLeft)}</View>}
        {bottomSheetTextEnabled ? (
          <SheetTextInput
            {...common}
            ref={(input) => {
              // Puts the sheet's input into the ref that `focus` uses. Without it, a press beside
              // the text could not focus the input.
              inputRef.current = input ?? null;
            }}
            testID={testID && `${testID}/bottom-sheet-text`}
            value={own.text}
          />
        ) : (
          <TextInput
            {...common}
            allowFontScaling={false}
            ref={inputRef}
            testID={testID}
            value={props.value}
          />
        )}
        {accessoryRight && <View pointerEvents="box-none">{accessoryOf(accessoryRight)}</View>}
      </View>
    </TouchableWithoutFeedback>
  );
}
TextInputBasic.displayName = 'TextInputBasic';

/**
 * A function is called during the render and not mounted as a component, so hooks inside it would
 * count as hooks of TextInputBasic.
 */
const accessoryOf = (accessory: Accessory) =>
  typeof accessory === 'function' ? accessory({}) : accessory;
