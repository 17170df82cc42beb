/*
 * Turns `visible` into an opacity of 1 or 0 and lets Reanimated move between the two. The effect
 * starts the timing, and the animated style follows the shared value without drawing the children
 * again.
 */
import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface FadeAnimationProps {
  visible: boolean;
  /** Milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** Fades its children in and out. They stay mounted while they are invisible. */
export function FadeAnimation({
  visible,
  duration = 150,
  style,
  testID = 'fade-view',
  children,
}: FadeAnimationProps) {
  // Starts at the value that fits the first `visible`, so nothing fades on mount.
  const opacity = useSharedValue(visible ? 1 : 0);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.value }));
  useEffect(() => {
    opacity.value = withTiming(visible ? 1 : 0, { duration });
  }, [duration, opacity, visible]);

  // `fadeStyle` comes last and overrides an opacity in `style`.
  return (
    <Animated.View style={[style, fadeStyle]} testID={testID}>
      {children}
    </Animated.View>
  );
}
