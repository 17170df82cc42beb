import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withDecay } from 'react-native-reanimated';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { strikeWidth } from '../chainSizes';
import { getTotalScrollWidthOfHorizontalTable } from '../optionsColumns';

const LAST_OFFSET = Math.max(
  0,
  getTotalScrollWidthOfHorizontalTable() - (SCREEN_WIDTH - strikeWidth),
);

/** How far a finger goes before it is clear whether it slides the columns or scrolls the list. */
const DECIDING_DISTANCE = 10;
/** Of the way of the finger. */
const PACE = 0.4;
const DECELERATION = 0.985;

/** Slides the columns of a horizontal table under the finger. */
export function useSlide(firstOffset = 0) {
  const slide = useSharedValue(firstOffset);
  const [gesture] = useState(() =>
    Gesture.Pan()
      .activeOffsetX([-DECIDING_DISTANCE, DECIDING_DISTANCE])
      .failOffsetY([-DECIDING_DISTANCE, DECIDING_DISTANCE])
      .onChange(({ changeX }) => {
        slide.set((offset) => Math.max(0, Math.min(offset - PACE * changeX, LAST_OFFSET)));
      })
      .onEnd(({ velocityX }) => {
        slide.set(
          withDecay({
            clamp: [0, LAST_OFFSET],
            deceleration: DECELERATION,
            velocity: -PACE * velocityX,
          }),
        );
      }),
  );
  return { gesture, slide };
}
