/*
 * Draws both forms of an icon at once and cross-fades them through one shared value, `focus`, 0
 * for inactive and 1 for active. A change of `focused` only sets its new target.
 */
import { memo, type ReactNode, useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated';
import { commonStyles } from '../layout/commonStyles';

const DELAY_MS = 900;
/**
 * Damping this far below critical, about 28 here, makes the value overshoot: the scale swings past
 * 1.1 before it settles.
 */
const SPRING = { damping: 2, mass: 1, stiffness: 200 };
const GROWTH = 0.1;

interface AnimatedIconProps {
  focused?: boolean;
  IconActive: ReactNode;
  IconInactive: ReactNode;
}

/** Fades between the two drawings of a tab, the active one a little larger. */
export const AnimatedIcon = memo(function AnimatedIcon({
  focused = false,
  IconActive,
  IconInactive,
}: AnimatedIconProps) {
  const focus = useSharedValue(focused ? 1 : 0);
  const activeStyle = useAnimatedStyle(() => ({
    opacity: focus.value,
    transform: [{ scale: 1 + GROWTH * focus.value }],
  }));
  const inactiveStyle = useAnimatedStyle(() => ({ opacity: 1 - focus.value }));
  useEffect(() => {
    focus.value = withDelay(DELAY_MS, withSpring(focused ? 1 : 0, SPRING));
  }, [focus, focused]);

  return (
    <>
      <Animated.View style={[commonStyles.absolute, activeStyle]}>{IconActive}</Animated.View>
      <Animated.View style={inactiveStyle}>{IconInactive}</Animated.View>
    </>
  );
});
