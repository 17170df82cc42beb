import { lastPress } from '../presses/lastPress';
import { onBrowserBack } from './browserHistory';
import type { BackButton } from './contract';

const listeners: (() => boolean)[] = [];
let stopHearing = () => {};

/** Asks a copy of the list, because a listener may add or remove listeners. */
function press() {
  lastPress.spot = undefined;
  return [...listeners].reverse().some((listener) => listener());
}

function keyPressed(event: KeyboardEvent) {
  if (event.key === 'Escape' && !event.defaultPrevented && press()) event.preventDefault();
}

function hear() {
  const stopBrowserBack = onBrowserBack(press);
  globalThis.addEventListener?.('keydown', keyPressed);
  return () => {
    stopBrowserBack();
    globalThis.removeEventListener?.('keydown', keyPressed);
  };
}

/** In a browser its own back button does the same, and so does the Escape key. */
export const backButton: BackButton = {
  subscribe(onPress) {
    // Its own function, so that one listener can be added twice.
    const listener = () => onPress();
    if (listeners.length === 0) stopHearing = hear();
    listeners.push(listener);
    return () => {
      const position = listeners.indexOf(listener);
      if (position >= 0) listeners.splice(position, 1);
      if (listeners.length === 0) stopHearing();
    };
  },
};
