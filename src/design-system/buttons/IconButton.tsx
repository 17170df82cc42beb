/*
 * Draws a small pressable around an icon and keeps its press from whatever encloses it. The
 * caller's handler is wrapped, the look is picked from the disabled and pressed states, and the
 * given style is laid on last.
 */
import type { ReactNode, Ref } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { devInvariantError, noop } from '@/config/layout/developmentHooks';
import { testProps } from '../layout/testProps';
import { opacity } from '../theme/sizes';

export interface IconButtonProps
  extends Pick<
    PressableProps,
    | 'accessibilityLabel'
    | 'accessibilityRole'
    | 'aria-checked'
    | 'hitSlop'
    | 'onLongPress'
    | 'onPressOut'
  > {
  icon?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /**
   * The box is 28 wide and high for "md" and 18 for "sm"; hitSlop widens the area that takes a
   * press beyond that.
   */
  size?: 'md' | 'sm';
  style?: StyleProp<ViewStyle>;
  testID: string;
  ref?: Ref<View>;
}

/**
 * The empty default for onPress keeps the wrapper below working without a handler, so the press is
 * still stopped here.
 */
export function IconButton({
  icon,
  onPress = noop,
  disabled,
  size = 'md',
  style,
  hitSlop = 3,
  testID,
  ...rest
}: IconButtonProps) {
  devInvariantError(testID, 'IconButton', 'IconButton is missing a testID');
  return (
    <Pressable
      accessible
      accessibilityRole="button"
      {...rest}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={(event) => {
        // The caller's handler runs before the event is stopped, so an error thrown in it would
        // leave the event unstopped.
        onPress(event);
        // A row or card around the button has a press of its own.
        event?.stopPropagation();
      }}
      style={({ pressed }) => [
        styles.icon,
        disabled ? styles.disabled : pressed && styles.pressed,
        styles[size],
        style,
      ]}
      {...testProps(testID && `${testID}/iconButton`)}
    >
      {icon}
    </Pressable>
  );
}
IconButton.displayName = 'IconButton';

const styles = StyleSheet.create({
  icon: { alignItems: 'center', backgroundColor: 'transparent', justifyContent: 'center' },
  disabled: { opacity: opacity.level3 },
  pressed: { opacity: opacity.level5 },
  sm: { height: 18, width: 18 },
  md: { height: 28, width: 28 },
});
