/*
 * Draws a horizontal rule with a text in its middle. Two flexible lines share the width that the
 * text leaves over, so the text stays centred at any length. Callers can restyle the container,
 * the text and the line colour.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { BsR, type TextProps } from '@/design-system/text/Text';

interface LineWithTextProps {
  text?: string;
  lineColor?: string;
  textProps?: TextProps;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Parts one way to sign in from the next. */
export function LineWithText({
  text = '',
  lineColor,
  textProps,
  containerStyle,
}: LineWithTextProps) {
  const { theme } = useUnistyles();
  // The theme's separator colour steps in when no line colour is given. It is resolved during
  // render because the static stylesheet below doesn't read the theme.
  const color = { backgroundColor: lineColor ?? theme.legacy.colors.separator };
  return (
    <View style={[styles.row, containerStyle]} {...testProps('line-with-text')}>
      <View style={[styles.line, color]} {...testProps('line-element')} />
      <BsR {...textProps} style={[styles.text, textProps?.style]}>
        {text}
      </BsR>
      <View style={[styles.line, color]} {...testProps('line-element')} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  line: { flex: 1, height: 1 },
  text: { marginHorizontal: 10, textAlign: 'center' },
});
