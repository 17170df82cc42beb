import { Gesture } from 'react-native-gesture-handler';
import {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Shorter ones are taps that slipped. */
const SLOP = 12;
const FAR_ENOUGH = 100;
/** Points in a second. */
const FAST_ENOUGH = 700;

interface Swipes {
  /** With 1 to the next story, with -1 back to the one before. */
  onSideways: (step: 1 | -1) => void;
  onDown: () => void;
}

/** Sideways from story to story, down to close them. The stories follow a finger that goes down. */
export function useSwipes({ onSideways, onDown }: Swipes) {
  const down = useSharedValue(0);
  const isSideways = useSharedValue(false);

  const gesture = Gesture.Pan()
    .activeOffsetX([-SLOP, SLOP])
    .activeOffsetY([-SLOP, SLOP])
    .onStart(({ translationX, translationY }) => {
      isSideways.value = Math.abs(translationX) > Math.abs(translationY);
    })
    .onUpdate(({ translationY }) => {
      if (!isSideways.value) down.value = Math.max(0, translationY);
    })
    .onEnd(({ translationX, translationY, velocityX, velocityY }) => {
      if (isSideways.value) {
        if (isSwipe(translationX, velocityX)) scheduleOnRN(onSideways, translationX < 0 ? 1 : -1);
      } else if (translationY > 0 && isSwipe(translationY, velocityY)) {
        scheduleOnRN(onDown);
      }
    })
    .onFinalize(() => {
      down.value = withSpring(0, { overshootClamping: true, reduceMotion: ReduceMotion.System });
    });

  const followFinger = useAnimatedStyle(() => ({ transform: [{ translateY: down.value }] }));
  return { gesture, followFinger };
}

function isSwipe(distance: number, velocity: number) {
  'worklet';
  return Math.abs(distance) > FAR_ENOUGH || Math.abs(velocity) > FAST_ENOUGH;
}
