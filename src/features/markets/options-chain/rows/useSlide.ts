import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withDecay } from 'react-native-reanimated';

/** How far a finger goes before it is clear whether it slides the columns or scrolls the list. */
const DECIDING_DISTANCE = 10;
/** Of the way of the finger. */
const PACE = 0.4;
const DECELERATION = 0.985;

interface SlideOptions {
  /** Of all columns together. */
  width: number;
  visibleWidth: number;
  firstOffset?: number;
}

/** Slides the columns of a table under the finger. */
export function useSlide({ width, visibleWidth, firstOffset = 0 }: SlideOptions) {
  const offset = useSharedValue(firstOffset);
  const lastOffset = Math.max(0, width - visibleWidth);
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .activeOffsetX([-DECIDING_DISTANCE, DECIDING_DISTANCE])
        .failOffsetY([-DECIDING_DISTANCE, DECIDING_DISTANCE])
        .onChange(({ changeX }) => {
          offset.set(Math.max(0, Math.min(offset.get() - PACE * changeX, lastOffset)));
        })
        .onEnd(({ velocityX }) => {
          offset.set(
            withDecay({
              clamp: [0, lastOffset],
              deceleration: DECELERATION,
              velocity: -PACE * velocityX,
            }),
          );
        }),
    [offset, lastOffset],
  );
  const slide = useMemo(() => ({ offset, width }), [offset, width]);
  return { gesture, slide };
}
