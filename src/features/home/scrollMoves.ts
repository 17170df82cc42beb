type Listener = () => void;

const listeners = new Set<Listener>();

/** Tells lists within the home screen that the screen has been scrolled. */
export const scrollMoves = {
  notify() {
    for (const listener of listeners) listener();
  },
  subscribe(listener: Listener) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
