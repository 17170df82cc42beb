import { range } from 'es-toolkit/math/range';
import { Platform } from 'react-native';
import { Easing, FadeInDown, FadeInUp, Keyframe } from 'react-native-reanimated';

const ENTER_MS = 500;
const EXIT_MS = 250;
const DISTANCE = 120;

/** Goes a little too far and comes back. */
const elastic = Easing.elastic(1);

/**
 * Seconds after a motion of our own a browser takes the view out of its place, and the card no longer
 * hears the finger. The library's own motions leave it there.
 */
const inBrowser = { top: FadeInUp.duration(ENTER_MS), bottom: FadeInDown.duration(ENTER_MS) };

function motionOf(end: 'top' | 'bottom') {
  const start = end === 'top' ? -DISTANCE : DISTANCE;
  const steps = range(0, 101, 10).map((percent) => {
    const translateY = start * (1 - elastic(percent / 100));
    return [percent, { transform: [{ translateY }] }];
  });
  return {
    enter:
      Platform.OS === 'web'
        ? inBrowser[end]
        : new Keyframe(Object.fromEntries(steps)).duration(ENTER_MS),
    exit: new Keyframe({
      0: { opacity: 1, transform: [{ translateY: 0 }] },
      100: { opacity: 0, transform: [{ translateY: start }] },
    }).duration(EXIT_MS),
  };
}

/** How toasts come and go at either end of the screen. */
export const toastMotion = { top: motionOf('top'), bottom: motionOf('bottom') };
