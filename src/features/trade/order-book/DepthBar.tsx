import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import type { Side } from '@/config/constants/trading';
import { typedMemo } from '@/design-system/rendering/typedMemo';

// Fast at first: a book that changes ten times a second would hold a slow start back for ever.
const MOVE = { duration: 900, easing: Easing.out(Easing.cubic) };

interface DepthBarProps {
  side: Side;
  /** In percent. */
  width: number;
}

/** Lies behind a level and shows how much the book holds down to it. */
export const DepthBar = typedMemo(function DepthBar({ side, width }: DepthBarProps) {
  const share = useSharedValue(0);
  useEffect(() => {
    share.set(withTiming(Math.min(Math.max(width, 0), 100) / 100, MOVE));
  }, [share, width]);
  // Stretched instead of made wider, so that nothing around it is laid out anew.
  const stretch = useAnimatedStyle(() => ({ transform: [{ scaleX: share.get() }] }));
  return <Animated.View style={[styles.bar, styles[side], stretch]} />;
});

const styles = StyleSheet.create(({ legacy: { colors } }) => ({
  bar: { ...StyleSheet.absoluteFillObject, transformOrigin: 'right' },
  buy: { backgroundColor: colors.successBadge },
  sell: { backgroundColor: colors.errorBadge },
}));
