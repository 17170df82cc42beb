/*
 * Draws a button whose colours depend on two choices, its type and its kind, joined into one key.
 * That key, with the pressed and disabled states, goes to two style functions: one for the box and
 * one for the title. The box follows the real press, while the title and the accessories can be
 * held in the pressed look by the caller. The size picks the text component and the padding
 * together.
 */
import type { ReactElement, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { devInvariantError } from '@/config/layout/developmentHooks';
import { commonStyles } from '../layout/commonStyles';
import { Flex } from '../layout/Flex';
import { gutters } from '../layout/gutters';
import { BsB, LgB, SmSB, type TextProps } from '../text/Text';

const SIZES = {
  large: { Title: LgB, padding: gutters.sm2Padding },
  medium: { Title: BsB, padding: gutters.sm1Padding },
  small: { Title: SmSB, padding: gutters.xs3Padding },
};
type ButtonSize = keyof typeof SIZES;
type ButtonType = 'loEm' | 'primary' | 'secondary';
type ButtonKind = 'brand' | 'negative' | 'positive' | 'warning';

/**
 * A function is called with the pressed look on each render of the content, so an accessory can
 * change colour with the title; null shows nothing.
 */
type Accessory = ReactElement | ((pressed: boolean) => ReactElement | null);

export interface VantuButtonProps extends Omit<PressableProps, 'children' | 'disabled' | 'style'> {
  title?: string;
  size?: ButtonSize;
  type?: ButtonType;
  kind?: ButtonKind;
  disabled?: boolean;
  /** Looks and acts like a disabled button. */
  loading?: boolean;
  /** Holds over the real press for the title and the accessories, not for the background. */
  active?: boolean;
  /** As wide as the parent. */
  block?: boolean;
  accessoryLeft?: Accessory;
  accessoryRight?: Accessory;
  titleProps?: TextProps;
  /**
   * The default is the same for each button, so a screen with several needs ids of its own to tell
   * the titles apart.
   */
  textTestId?: string;
  style?: StyleProp<ViewStyle>;
  testID: string;
  ref?: Ref<View>;
}

export function VantuButton({
  title,
  size = 'large',
  type = 'primary',
  kind = 'brand',
  disabled,
  loading,
  active,
  block,
  accessoryLeft,
  accessoryRight,
  titleProps,
  textTestId = 'vantu-btn-txt',
  accessibilityLabel = title,
  style,
  testID,
  ...rest
}: VantuButtonProps) {
  // The one key serves both style functions, which keeps the box and the title on the same
  // combination.
  const colorKey = buttonColorMapper(type, kind);
  devInvariantError(testID, 'VantuButton', 'VantuButton is missing a testID!');
  // Both causes end in one flag, so a loading button blocks presses and takes the disabled
  // colours, with its title still shown.
  const isDisabled = Boolean(disabled || loading);
  // A size outside the table, which only an unchecked caller can pass, is drawn as small instead
  // of failing on the missing row.
  const { Title, padding } = SIZES[size] ?? SIZES.small;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      {...rest}
      disabled={isDisabled}
      style={({ pressed }) => [
        vantuButtonStyles.button(colorKey, pressed, isDisabled),
        padding,
        block && vantuButtonStyles.block,
        vantuButtonStyles.container,
        style,
      ]}
      testID={testID}
    >
      {({ pressed }) => {
        // `??` lets false count as a choice: `active={false}` keeps the title in its normal look
        // even under a finger, and only an absent value follows the press.
        const looksPressed = active ?? pressed;
        return (
          <Flex alignItems="center" justifyContent="center" flexGap="xs2">
            {accessoryOf(accessoryLeft, looksPressed)}
            <Title
              {...titleProps}
              style={[
                commonStyles.flexShrink1,
                vantuButtonStyles.title(colorKey, looksPressed, isDisabled),
                titleProps?.style,
              ]}
              testID={textTestId}
            >
              {title}
            </Title>
            {accessoryOf(accessoryRight, looksPressed)}
          </Flex>
        );
      }}
    </Pressable>
  );
}
VantuButton.displayName = 'VantuButton';

const accessoryOf = (accessory: Accessory | undefined, pressed: boolean) =>
  typeof accessory === 'function' ? accessory(pressed) : accessory;

type ColorKey = `${ButtonType}-${ButtonKind}`;

/**
 * Both parts are needed. "secondary" with an empty kind gives "primary-brand", not
 * "secondary-brand".
 */
export function buttonColorMapper(type?: ButtonType | '', kind?: ButtonKind | ''): ColorKey {
  return type && kind ? `${type}-${kind}` : 'primary-brand';
}

/**
 * Partial, because not each combination has colours; a lookup may therefore be undefined, and
 * spreading that adds nothing.
 */
type ByKey<Colors> = Partial<Record<ColorKey, Colors>>;

/** A disabled button that is still held down looks disabled. */
const fillOf = (
  isPressed: boolean,
  isDisabled: boolean,
  colors: { normal: string; pressed: string; disabled: string },
) => ({
  backgroundColor: isDisabled ? colors.disabled : isPressed ? colors.pressed : colors.normal,
});

// Kinds without a row have no colours of their own.
const vantuButtonStyles = StyleSheet.create((theme) => ({
  container: { alignSelf: 'center', borderRadius: 6, borderWidth: 1 },
  block: { width: '100%' },
  // Builds the rows for the current state and takes one. "secondary-brand" has a background only
  // while pressed and is otherwise just a border.
  button: (key: ColorKey, isPressed: boolean, isDisabled: boolean) => {
    const looks: ByKey<{ backgroundColor?: string; borderColor?: string }> = {
      'primary-brand': fillOf(isPressed, isDisabled, {
        normal: theme.colors.brand.bg.primary,
        pressed: theme.colors.brand.bg.hover,
        disabled: theme.colors.brand.bg.disabled,
      }),
      'primary-negative': fillOf(isPressed, isDisabled, {
        normal: theme.colors.negative.bg.primary,
        pressed: theme.colors.negative.bg.hover,
        disabled: theme.colors.negative.bg.disabled,
      }),
      'primary-positive': fillOf(isPressed, isDisabled, {
        normal: theme.colors.positive.bg.primary,
        pressed: theme.colors.positive.bg.hover,
        disabled: theme.colors.positive.bg.muted,
      }),
      'secondary-brand': {
        borderColor: isDisabled
          ? theme.colors.brand.bg.disabled
          : theme.colors.brand.border.primary,
        ...(isPressed && { backgroundColor: theme.colors.brand.bg.primary }),
      },
    };
    // The transparent border is the base that a row may replace. For "loEm-brand", which has no
    // row, it is the whole result, and the border width of the container still takes its space.
    return { borderColor: 'transparent', ...looks[key] };
  },
  // A combination without a row gives an empty style, so the title keeps the colour of its text
  // component. That holds for "primary-negative" and "primary-positive" too, though they have a
  // fill above.
  title: (key: ColorKey, isPressed: boolean, isDisabled: boolean) => {
    const looks: ByKey<{ color: string }> = {
      'primary-brand': {
        color: isDisabled ? theme.colors.brand.text.onMuted : theme.colors.main.text.onBg,
      },
      'secondary-brand': {
        color: isPressed
          ? theme.colors.main.text.onBg
          : isDisabled
            ? theme.colors.brand.bg.disabled
            : theme.colors.brand.text.primary,
      },
    };
    return { ...looks[key] };
  },
}));
