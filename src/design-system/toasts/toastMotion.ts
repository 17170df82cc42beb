import { range } from 'es-toolkit/math/range';
import { Easing, Keyframe } from 'react-native-reanimated';

const ENTER_MS = 500;
const EXIT_MS = 250;
const DISTANCE = 120;

/** Goes a little too far and comes back. Browsers know no such curve, so it is given step by step. */
const elastic = Easing.elastic(1);

function motionOf(start: number) {
  const steps = range(0, 101, 10).map((percent) => {
    const translateY = start * (1 - elastic(percent / 100));
    return [percent, { transform: [{ translateY }] }];
  });
  return {
    enter: new Keyframe(Object.fromEntries(steps)).duration(ENTER_MS),
    exit: new Keyframe({
      0: { opacity: 1, transform: [{ translateY: 0 }] },
      100: { opacity: 0, transform: [{ translateY: start }] },
    }).duration(EXIT_MS),
  };
}

/** How toasts come and go at either end of the screen. */
export const toastMotion = { top: motionOf(-DISTANCE), bottom: motionOf(DISTANCE) };
