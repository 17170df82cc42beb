type Listener = () => void;

const listeners = new Set<Listener>();

/** Tells of each touch on the client, before the element that it meets hears of it. */
export const touchStarts = {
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
