import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { SIDE, type Side } from '@/config/constants/trading';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import type { BookRows } from './useBookRows';

const AnimatedPath = Animated.createAnimatedComponent(Path);

// Fast at first: a book that changes ten times a second would hold a slow start back for ever.
const MOVE = { duration: 900, easing: Easing.out(Easing.cubic) };

interface DepthBarsProps {
  rows: BookRows;
  rowCount: number;
  side: Side;
}

/**
 * Lie behind the levels and show how much the book holds down to each. They move all the time, so
 * they are one shape and not a view for each level.
 */
export const DepthBars = typedMemo(function DepthBars({ rows, rowCount, side }: DepthBarsProps) {
  const { successBadge, errorBadge } = useUnistyles().theme.legacy.colors;
  const widths = useSharedValue(byPlace(rowCount, () => 0));
  useEffect(() => {
    function follow() {
      const levels = rows.getState();
      widths.set(
        withTiming(
          byPlace(rowCount, (place) => levels[place]?.width ?? 0),
          MOVE,
        ),
      );
    }
    follow();
    return rows.subscribe(follow);
  }, [rows, rowCount, widths]);

  const shape = useAnimatedProps(() => ({
    d: Object.values(widths.get())
      .map((width, place) => `M100 ${place}h${-width}v1h${width}Z`)
      .join(''),
  }));
  return (
    <Svg
      height="100%"
      preserveAspectRatio="none"
      // Asks stand on the price.
      style={[StyleSheet.absoluteFill, side === SIDE.SELL && UPSIDE_DOWN]}
      viewBox={`0 0 100 ${rowCount}`}
      width="100%"
    >
      <AnimatedPath animatedProps={shape} fill={side === SIDE.BUY ? successBadge : errorBadge} />
    </Svg>
  );
});

/** A record, because the animations take a list of sixteen numbers for a matrix. */
const byPlace = (rowCount: number, widthOf: (place: number) => number): Record<string, number> =>
  Object.fromEntries(Array.from({ length: rowCount }, (_, place) => [place, widthOf(place)]));

const UPSIDE_DOWN = { transform: [{ scaleY: -1 }] };
