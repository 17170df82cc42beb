/*
 * Draws a pressable tab whose underline grows from its middle and fades in when the tab becomes
 * active. The parent owns the state: `isActive` picks the label's look, the selected state for
 * accessibility and the target of the spring, and a press only calls the parent's handler. The
 * label comes from `TabBarLabel` unless `customTitle` is an element.
 */
import { isValidElement, type ReactNode, useEffect } from 'react';
import {
  Pressable,
  type PressableProps,
  type PressableStateCallbackType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { typedMemo } from '../rendering/typedMemo';
import type { TextProps } from '../text/Text';
import { TabBarLabel } from './TabBarLabel';
import { tabStyles } from './tabStyles';
import { tabTitle } from './tabTitle';

/** Friction 12 and tension 68 of the design, as the laws of springs put them. */
const SPRING = { damping: 37, mass: 1, stiffness: 331.56 };

type PressStyle =
  StyleProp<ViewStyle> | ((state: PressableStateCallbackType) => StyleProp<ViewStyle>);

interface TabBarItemProps
  extends Pick<
    PressableProps,
    'accessibilityLabel' | 'onLayout' | 'onLongPress' | 'onPress' | 'testID'
  > {
  title?: string;
  /** Follows the title. */
  count?: number;
  isActive?: boolean;
  /** An element in place of the title. */
  customTitle?: ReactNode;
  titleProps?: TextProps;
  defaultStyle?: PressStyle;
  style?: PressStyle;
}

/** One tab with its own underline, for screens that lay out tabs themselves. */
export const TabBarItem = typedMemo(function TabBarItem({
  title,
  count,
  isActive = false,
  customTitle,
  titleProps,
  defaultStyle,
  style,
  ...pressableProps
}: TabBarItemProps) {
  // Starts at 0 even for an active tab, so its underline also springs in on mount.
  const activity = useSharedValue(0);
  const underlineStyle = useAnimatedStyle(() => ({
    opacity: activity.value,
    transform: [{ scaleX: activity.value }],
  }));
  useEffect(() => {
    // Critical damping for this spring is 2 × √331.56 ≈ 36.4, so 37 lets the line settle without
    // overshooting its full width.
    activity.value = withSpring(isActive ? 1 : 0, SPRING);
  }, [activity, isActive]);

  // `ITEM` stands last, so its margin and minimum width hold over both styles of the caller. A
  // plain string as `customTitle` is no element and gives way to `title`.
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isActive || undefined}
      {...pressableProps}
      style={(state) => [styleOf(defaultStyle, state), styleOf(style, state), ITEM]}
    >
      {isValidElement(customTitle) ? (
        customTitle
      ) : (
        <TabBarLabel
          isFocused={isActive}
          labelText={tabTitle(title, count)}
          style={[tabStyles.baseFont, titleProps?.style]}
          testID={`tab-label-${title}`}
          titleProps={titleProps}
        />
      )}
      <Animated.View style={[tabStyles.bottomBorder, underlineStyle]} />
    </Pressable>
  );
});
TabBarItem.displayName = 'TabBarItem';

const styleOf = (style: PressStyle, state: PressableStateCallbackType) =>
  typeof style === 'function' ? style(state) : style;

const ITEM = { marginRight: 8, minWidth: 45 };
