import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const GROWTH_MS = 900;

/** A part of the bar, which grows or shrinks to its share in percent. */
export function ChangeIndicator({ color, width }: { color: string; width: number }) {
  const share = useSharedValue(0);
  useEffect(() => {
    share.value = withTiming(width, { duration: GROWTH_MS });
  }, [share, width]);
  const style = useAnimatedStyle(() => ({ width: `${share.value}%` }));
  return <Animated.View style={[PART, { backgroundColor: color }, style]} />;
}
ChangeIndicator.displayName = 'ChangeIndicator';

const PART = { borderRadius: 1, height: 6 };
