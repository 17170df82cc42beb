import { useIsScreenReaderOn } from '../screen-reader';
import type { UseRefusedPresses } from './contract';

/**
 * Touches in windows of their own, such as dialogs, come by here too. Native lists and pages have theirs
 * all the same, so they scroll; only an iPhone's list rests while the root keeps the touch.
 */
export const useRefusedPresses: UseRefusedPresses = (isRefused) => {
  // On iPhones it presses with a touch in the middle of the element.
  const isRead = useIsScreenReaderOn();
  return ({ nativeEvent: { pageX, pageY } }) => !isRead && isRefused({ x: pageX, y: pageY });
};
