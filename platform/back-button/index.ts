import type { BackButton } from './contract';

const listeners: (() => boolean)[] = [];

function pressed(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  // A copy, because a listener may add or remove listeners.
  const isHandled = [...listeners].reverse().some((listener) => listener());
  if (isHandled) event.preventDefault();
}

/** In a browser the Escape key stands for the back button. */
export const backButton: BackButton = {
  subscribe(onPress) {
    // Its own function, so that one listener can be added twice.
    const listener = () => onPress();
    if (listeners.length === 0) globalThis.addEventListener?.('keydown', pressed);
    listeners.push(listener);
    return () => {
      const position = listeners.indexOf(listener);
      if (position >= 0) listeners.splice(position, 1);
      if (listeners.length === 0) globalThis.removeEventListener?.('keydown', pressed);
    };
  },
};
