/*
 * Slides a second copy of the visitor buttons up from below while it fades in. `isShown` sets the
 * target of one shared value between 0 and 1, and both opacity and offset follow from it, so they
 * cannot drift apart.
 */
import { useEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { homeStyles } from '../homeStyles';
import { AuthHeader } from './AuthHeader';

const MOVE = { duration: 300 };
const HIDDEN_OFFSET = 50;

/** The buttons for visitors above the bottom bar, for as long as those at the top are out of view. */
export function PinnedAuthHeader(props: {
  isShown: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}) {
  const { isShown, onLayout } = props;
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(isShown ? 1 : 0, MOVE);
  }, [shown, isShown]);
  // Half way, at 0.5, the buttons are half opaque and 25 points below their place.
  const motion = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ translateY: (1 - shown.value) * HIDDEN_OFFSET }],
  }));

  // It stays mounted while hidden, so touches and screen readers have to be kept off explicitly.
  return (
    <Animated.View
      aria-hidden={!isShown}
      onLayout={onLayout}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[homeStyles.onBottomBar, motion]}
    >
      <AuthHeader isSticky />
    </Animated.View>
  );
}
