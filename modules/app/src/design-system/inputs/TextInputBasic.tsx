/*
 * Draws a bordered text field with an optional accessory on either side. `useTextField` supplies
 * the border, the focus handler, the ref and the input's props, which go alike to a plain
 * `TextInput` or, within a bottom sheet, to `SheetTextInput`. The plain input is steered by
 * `value`, whereas the other keeps its own text and takes `value` only when told to.
 */
import type { ReactElement } from 'react';
import { type StyleProp, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { SheetTextInput } from './SheetTextInput';
import { TouchableWithoutFeedback } from './TouchableWithoutFeedback';
import { textFieldStyles } from './textFieldStyles';
import { type TextFieldProps, useTextField } from './useTextField';

/**
 * A function is called during the render of the field, not mounted as a component, so it must not
 * use hooks if the accessory comes and goes.
 */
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
  bottomSheetTextEnabled,
  textStyle,
  containerStyle,
  placeholderTextColor,
  underlineColorAndroid,
  testID,
  ...props
}: TextInputBasicProps) {
  const { theme } = useUnistyles();
  const { borderStyle, focus, inputProps, inputRef } = useTextField(props);
  const common = {
    ...inputProps,
    placeholderTextColor: placeholderTextColor ?? theme.legacy.colors.placeHolder,
    ref: inputRef,
    style: [textFieldStyles.basicInputText, textStyle],
    underlineColorAndroid: underlineColorAndroid ?? theme.colors.main.bg.primaryAlt,
  };
  // A press anywhere on the field focuses the input; `box-none` lets touches beside an accessory's
  // own content through to that handler. In a sheet, a forced value is written only when it
  // changes: if '5' is forced and the user types '57', the field keeps '57' while `value` stays
  // '5'. A missing `value` is forced as empty text.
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
            forcedValue={setForceValue ? (props.value ?? '') : undefined}
            testID={testID && `${testID}/bottom-sheet-text`}
          />
        ) : (
          <TextInput {...common} allowFontScaling={false} testID={testID} value={props.value} />
        )}
        {accessoryRight && <View pointerEvents="box-none">{accessoryOf(accessoryRight)}</View>}
      </View>
    </TouchableWithoutFeedback>
  );
}
TextInputBasic.displayName = 'TextInputBasic';

const accessoryOf = (accessory: Accessory) =>
  typeof accessory === 'function' ? accessory({}) : accessory;
