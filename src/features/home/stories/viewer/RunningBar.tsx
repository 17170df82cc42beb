import { useEffect, useRef } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useLatest } from '@/calculations/hooks/useLatest';

interface RunningBarProps {
  color: string;
  durationMs: number;
  isRunning: boolean;
  onEnd: () => void;
}

/**
 * Fills while a slide is on show. A clock decides when the slide has had its time: phones that are asked
 * for less motion would jump to the end of an animation, and the slides would flash by.
 */
export function RunningBar({ color, durationMs, isRunning, onEnd }: RunningBarProps) {
  const left = useRef(durationMs);
  const filled = useSharedValue(0);
  const latestOnEnd = useLatest(onEnd);

  useEffect(() => {
    if (!isRunning) return;
    const startedAt = Date.now();
    const timer = setTimeout(() => latestOnEnd.current(), left.current);
    filled.value = withTiming(1, {
      duration: left.current,
      easing: Easing.linear,
      reduceMotion: ReduceMotion.Never,
    });
    return () => {
      clearTimeout(timer);
      cancelAnimation(filled);
      left.current = Math.max(0, left.current - (Date.now() - startedAt));
    };
  }, [isRunning, filled, latestOnEnd]);

  const bar = useAnimatedStyle(() => ({ transform: [{ scaleX: filled.value }] }));
  return <Animated.View style={[BAR, { backgroundColor: color }, bar]} />;
}

const BAR = { height: '100%', transformOrigin: 'left', width: '100%' } as const;
