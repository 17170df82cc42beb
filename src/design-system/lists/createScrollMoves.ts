type Listener = () => void;

/** Tells what lies within a scroll view that it has been scrolled. */
export function createScrollMoves() {
  const listeners = new Set<Listener>();
  return {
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
}

export type ScrollMoves = ReturnType<typeof createScrollMoves>;
