import { isValidElement, type ReactNode, useEffect } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { TickMarkIcon } from '../icons/TickMarkIcon';
import { commonStyles } from '../layout/commonStyles';
import { gutters } from '../layout/gutters';
import { BsR, type TextProps } from '../text/Text';
import { opacity, type SizeKey, sizes } from '../theme/sizes';

const MARK_FADE = { duration: 500, easing: Easing.out(Easing.exp) };

export interface CheckboxProps
  extends Pick<PressableProps, 'accessibilityLabel' | 'hitSlop' | 'testID'> {
  /** The caller keeps the state and changes it in `onPress`. */
  checked?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  label?: ReactNode;
  labelProps?: TextProps;
  /** Between box and label. */
  spacing?: SizeKey;
  color?: 'primary' | 'secondary';
  /** Marks the box with a tick instead of a filled square. */
  useTick?: boolean;
  tickIcon?: ReactNode;
  tickIconUnChecked?: ReactNode;
  /** Shows a spinner in place of box and label. */
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

export function Checkbox({
  checked,
  onPress,
  disabled,
  label,
  labelProps,
  spacing = 'sm1',
  color = 'primary',
  useTick = false,
  tickIcon,
  tickIconUnChecked,
  loading,
  accessibilityLabel = 'checkbox',
  hitSlop = 2,
  containerStyle,
  wrapperStyle,
  testID,
}: CheckboxProps) {
  styles.useVariants({ color });
  const { theme } = useUnistyles();
  const hasUncheckedIcon = isValidElement(tickIconUnChecked);
  const hasOwnIcons = isValidElement(tickIcon) || hasUncheckedIcon;

  const hasTextLabel = Boolean(label) && !isValidElement(label);

  const markOpacity = useSharedValue(0);
  const markStyle = useAnimatedStyle(() => ({ opacity: markOpacity.value }));
  const isMarked = checked || hasUncheckedIcon;
  useEffect(() => {
    markOpacity.value = withTiming(isMarked ? 1 : 0, MARK_FADE);
  }, [isMarked, markOpacity]);

  function renderTick() {
    if (!checked) return hasUncheckedIcon ? tickIconUnChecked : null;
    if (isValidElement(tickIcon)) return tickIcon;
    const { brand, main } = theme.colors;
    return <TickMarkIcon fill={color === 'primary' ? brand.border.primary : main.text.secondary} />;
  }

  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      aria-checked={Boolean(checked)}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[disabled && styles.disabled, containerStyle]}
      testID={testID}
    >
      {loading ? (
        <ActivityIndicator
          size="small"
          color={theme.legacy.colors.primary}
          style={[styles.spinner, gutters.xs2RMargin]}
          testID="checkbox-loader"
        />
      ) : (
        <View style={[styles.row, { gap: sizes[spacing] }, wrapperStyle]}>
          <View
            style={[
              styles.checkboxOuter(hasOwnIcons),
              hasTextLabel && !hasOwnIcons && styles.besideText,
            ]}
          >
            {useTick ? (
              <Animated.View style={markStyle}>{renderTick()}</Animated.View>
            ) : (
              <Animated.View style={[styles.checkboxInner(hasOwnIcons), markStyle]} />
            )}
          </View>
          {isValidElement(label) && label}
          {hasTextLabel && (
            <BsR {...labelProps} style={[commonStyles.flexShrink1, labelProps?.style]}>
              {label}
            </BsR>
          )}
        </View>
      )}
    </Pressable>
  );
}
Checkbox.displayName = 'Checkbox';

const styles = StyleSheet.create((theme) => ({
  checkboxOuter: (hasOwnIcons: boolean) => ({
    alignItems: 'center',
    borderRadius: 2,
    borderWidth: 1,
    justifyContent: 'center',
    ...(!hasOwnIcons && { height: 13, width: 13 }),
    variants: {
      color: {
        primary: {
          borderColor: hasOwnIcons ? 'transparent' : theme.colors.brand.border.primary,
        },
        secondary: {
          borderColor: hasOwnIcons ? 'transparent' : theme.colors.main.text.secondary,
        },
      },
    },
  }),
  checkboxInner: (hasOwnIcons: boolean) => ({
    borderRadius: 2,
    borderWidth: 1,
    ...(!hasOwnIcons && { height: 7, width: 7 }),
    variants: {
      color: {
        primary: {
          backgroundColor: theme.colors.brand.bg.primary,
          borderColor: theme.colors.brand.border.primary,
        },
        secondary: {
          backgroundColor: theme.colors.main.text.secondary,
          borderColor: theme.colors.main.text.secondary,
        },
      },
    },
  }),
  // In the middle of the first line.
  besideText: { marginTop: 3 },
  disabled: { opacity: opacity.level5 },
  spinner: { alignSelf: 'flex-start' },
  row: { alignItems: 'flex-start', flexDirection: 'row' },
}));
