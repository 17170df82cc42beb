import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Shorter ones are taps that slipped. */
const SLOP = 12;
const FAR_ENOUGH = 100;
/** Points in a second. */
const FAST_ENOUGH = 700;

interface Swipes {
  /** The finger is on its way: what it touched was not meant. */
  onStart: () => void;
  /** With 1 to the next story, with -1 back to the one before. */
  onSideways: (step: 1 | -1) => void;
  onDown: () => void;
}

/** Sideways from story to story, down to close them. The stories follow a finger that goes down. */
export function useSwipes({ onStart, onSideways, onDown }: Swipes) {
  const down = useSharedValue(0);

  const gesture = Gesture.Pan()
    .activeOffsetX([-SLOP, SLOP])
    .activeOffsetY([-SLOP, SLOP])
    .onStart(() => {
      scheduleOnRN(onStart);
    })
    .onUpdate(({ translationX, translationY }) => {
      down.value = translationY > Math.abs(translationX) ? translationY : 0;
    })
    .onEnd(({ translationX, translationY, velocityX, velocityY }) => {
      if (Math.abs(translationX) > Math.abs(translationY)) {
        if (isSwipe(translationX, velocityX)) scheduleOnRN(onSideways, translationX < 0 ? 1 : -1);
      } else if (translationY > 0 && isSwipe(translationY, velocityY)) {
        scheduleOnRN(onDown);
      }
    })
    .onFinalize(() => {
      down.value = withSpring(0, { overshootClamping: true });
    });

  const followFinger = useAnimatedStyle(() => ({ transform: [{ translateY: down.value }] }));
  return { gesture, followFinger };
}

function isSwipe(distance: number, velocity: number) {
  'worklet';
  return Math.abs(distance) > FAR_ENOUGH || Math.abs(velocity) > FAST_ENOUGH;
}
