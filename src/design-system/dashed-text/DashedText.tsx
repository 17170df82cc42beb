/*
 * Shows a text with a dashed line under it, in a pressable that has the button role while it is
 * enabled. On Android the line is a bottom border of the pressable, on iOS it is a `DashedLine`
 * below the text. Where neither platform flag holds, no line is drawn.
 */
import { isValidElement, type ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { devInvariantError } from '@/config/layout/developmentHooks';
import { isAndroid, isIOS } from '@/config/layout/platformValues';
import { testProps } from '../layout/testProps';
import { SmR, type TextProps } from '../text/Text';
import { opacity } from '../theme/sizes';
import { DashedLine, type DashedLineProps } from './DashedLine';

export interface DashedTextProps extends Pick<PressableProps, 'hitSlop'> {
  /** An element is shown as it is. */
  text?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  /** Without a say of the caller, what has no `onPress` takes no press. */
  disabled?: boolean;
  /**
   * Goes to the text, where `textProps` can override it. An element given as `text` gets neither.
   */
  truncate?: boolean;
  textProps?: TextProps;
  /**
   * On iOS all of these reach the line; the Android border takes `dashColor` alone.
   */
  dashLineProps?: DashedLineProps;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Marks a term that a press explains. */
export function DashedText({
  text,
  onPress,
  disabled = typeof onPress !== 'function',
  hitSlop,
  truncate,
  textProps,
  dashLineProps,
  style,
  testID,
}: DashedTextProps) {
  devInvariantError(testID, 'DashedText', `DashedText "${text}" is missing a testID`);
  // Undefined leaves the theme's colour from `underlined` in place.
  const dashColor = dashLineProps?.dashColor;
  return (
    <Pressable
      accessibilityRole={disabled ? undefined : 'button'}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      style={({ pressed }) => [
        styles.container,
        isAndroid && styles.underlined,
        pressed && styles.pressed,
        isAndroid && dashColor ? { borderBottomColor: dashColor } : undefined,
        style,
      ]}
      {...testProps(testID ?? 'dashed-text')}
    >
      {isValidElement(text) ? (
        text
      ) : (
        <SmR truncate={truncate} {...textProps}>
          {text}
        </SmR>
      )}
      {isIOS && <DashedLine testID="dashed-line" {...dashLineProps} />}
    </Pressable>
  );
}
DashedText.displayName = 'DashedText';

/**
 * `alignSelf` keeps the pressable, and with it the underline, as wide as the text instead of its
 * parent; `maxWidth` stops a long text at the parent's width.
 */
const styles = StyleSheet.create((theme) => ({
  container: { alignSelf: 'flex-start', maxWidth: '100%' },
  underlined: {
    borderBottomColor: theme.legacy.colors.textSecondary,
    borderBottomWidth: 1,
    borderStyle: 'dashed',
  },
  pressed: { opacity: opacity.level5 },
}));
