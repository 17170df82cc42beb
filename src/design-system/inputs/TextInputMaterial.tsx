/*
 * Renders a text field whose text belongs to the caller and whose placeholder moves up into a
 * small label once the field is focused or filled. useTextField supplies the filters, the border
 * and the focus state, and the label follows from that state and `value`. A press on the area
 * around the input reaches it through `focus`.
 */
import { type ReactElement, type Ref, useMemo } from 'react';
import { type StyleProp, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { mergeRefs } from '@/config/layout/mergeRefs';
import { isEmpty } from '@/config/values/valueTests';
import { gutters } from '../layout/gutters';
import { testProps } from '../layout/testProps';
import { LegacyText } from '../text/LegacyText';
import { TouchableWithoutFeedback } from './TouchableWithoutFeedback';
import { textFieldStyles } from './textFieldStyles';
import { type TextFieldProps, useTextField } from './useTextField';

export interface TextInputMaterialProps extends TextFieldProps {
  /**
   * Unlike those of TextInputBasic, accessories are elements only and stand in the row without a
   * view around them.
   */
  accessoryLeft?: ReactElement;
  accessoryRight?: ReactElement;
  /** As wide as the parent. */
  block?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Of the touchable area. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the row with the border. */
  customContainerStyle?: StyleProp<ViewStyle>;
  /** Of the placeholder when it has become the label. */
  placeholderStyle?: StyleProp<ViewStyle>;
  testID: string;
  ref?: Ref<TextInput>;
}

/** Its placeholder becomes a small label above the text. */
export function TextInputMaterial({
  accessoryLeft,
  accessoryRight,
  block,
  textStyle,
  containerStyle,
  customContainerStyle,
  placeholderStyle,
  placeholderTextColor,
  testID,
  ref,
  ...props
}: TextInputMaterialProps) {
  const { theme } = useUnistyles();
  // The hook gets the full `props`, while the layout props and `ref` have been taken out above, so
  // they do not end up on the native input through `inputProps`.
  const { borderStyle, focus, inputProps, inputRef, isFocused } = useTextField(props);
  // Both the caller and `focus` need the input. React detaches and attaches a ref again whenever
  // its identity changes, so the merged one is kept until one of its parts changes.
  const mergedRef = useMemo(() => mergeRefs([ref, inputRef]), [ref, inputRef]);
  // Read from `props` because the hook does not hand them back as they came: its placeholder is
  // emptied while the label shows, and `value` is missing from `inputProps`.
  const { placeholder, value } = props;
  // This has to stay the same condition as the one for the placeholder in useTextField. If they
  // drift apart, the text shows twice or not at all. An empty field has a label only while
  // focused; a filled one keeps it after the blur.
  const hasLabel = isFocused || !isEmpty(value);
  return (
    <TouchableWithoutFeedback
      accessible={false}
      focusable={false}
      onPress={focus}
      style={[block && textFieldStyles.block, containerStyle]}
    >
      <View
        accessible={false}
        style={[
          textFieldStyles.basicInputContainer,
          textFieldStyles.materialInputWrapper,
          borderStyle,
          customContainerStyle,
        ]}
      >
        {hasLabel && (
          <View style={[textFieldStyles.floatingPlaceholder, placeholderStyle]}>
            <LegacyText
              align="left"
              color="textSecondary"
              testID="focused-placeholder"
              variant="b3Regular"
            >
              {placeholder}
            </LegacyText>
          </View>
        )}
        {accessoryLeft}
        <TextInput
          {...inputProps}
          allowFontScaling={false}
          placeholderTextColor={placeholderTextColor ?? theme.colors.main.text.tertiary}
          ref={mergedRef}
          style={[textFieldStyles.basicInputText, textStyle, hasLabel && gutters.sm1TMargin]}
          value={value}
          {...testProps(testID)}
        />
        {accessoryRight}
      </View>
    </TouchableWithoutFeedback>
  );
}
TextInputMaterial.displayName = 'TextInputMaterial';
