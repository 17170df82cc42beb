/*
 * Draws a touchable with a label or given children in one of three looks. The look is a style
 * variant, chosen once per draw for the box and the label together.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { gutters } from '../layout/gutters';
import { FONTS } from '../theme/shellThemes';

interface LegacyButtonProps {
  /**
   * Without it the button looks the same, but a press does nothing.
   */
  onPress?: () => void;
  text?: string;
  /** Stand in place of the text. */
  children?: ReactNode;
  variant?: 'primary' | 'outline' | 'text';
  /**
   * Applied last, so it can override the padding and the colours of the variant.
   */
  customRootStyles?: StyleProp<ViewStyle>;
  /**
   * Reaches only the label made from `text`; `children` bring their own style.
   */
  customTextStyles?: StyleProp<TextStyle>;
}

/** The button of the older dialogs. */
export function LegacyButton({
  onPress,
  text,
  children,
  variant = 'primary',
  customRootStyles,
  customTextStyles,
}: LegacyButtonProps) {
  // Has to run before `styles` is read below, since it sets the variant that the styles resolve
  // to.
  styles.useVariants({ variant });
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[gutters.sm1HPadding, styles.root, customRootStyles]}
    >
      {children ?? <Text style={[styles.text, customTextStyles]}>{text}</Text>}
    </TouchableOpacity>
  );
}

/**
 * A new variant needs an entry in both `root` and `text`. The label's words get capital first
 * letters, so 'try again' shows as 'Try again' with each word raised: 'Try Again'.
 */
const styles = StyleSheet.create(({ legacy: { colors } }) => ({
  root: {
    alignItems: 'center',
    borderRadius: 2,
    height: 50,
    justifyContent: 'center',
    variants: {
      variant: {
        primary: { backgroundColor: colors.primary },
        outline: {
          backgroundColor: colors.transparent,
          borderColor: colors.primary,
          borderWidth: 1,
        },
        text: { backgroundColor: colors.transparent },
      },
    },
  },
  text: {
    fontFamily: FONTS.regular,
    fontSize: 18,
    lineHeight: 20,
    textTransform: 'capitalize',
    variants: {
      variant: {
        primary: { color: colors.textPrimary },
        outline: { color: colors.primary },
        text: { color: colors.primary },
      },
    },
  },
}));
