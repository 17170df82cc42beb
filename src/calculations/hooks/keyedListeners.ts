type Listener = () => void;

/** Listeners by what they watch, such as a symbol: a change of one costs nothing for the others. */
export function createKeyedListeners<Key>() {
  const byKey = new Map<Key, Set<Listener>>();

  return {
    /** Returns what ends the watch. */
    watch(key: Key, listener: Listener) {
      const listeners = byKey.get(key) ?? new Set();
      byKey.set(key, listeners.add(listener));
      return () => {
        listeners.delete(listener);
        if (listeners.size === 0 && byKey.get(key) === listeners) byKey.delete(key);
      };
    },
    /** Calls the listeners of these keys, once for each key however often it is named. */
    wake(keys: Iterable<Key>) {
      const woken = new Set<Set<Listener>>();
      for (const key of keys) {
        const listeners = byKey.get(key);
        if (listeners) woken.add(listeners);
      }
      for (const listeners of woken) {
        for (const listener of listeners) listener();
      }
    },
    wakeAll() {
      this.wake(byKey.keys());
    },
  };
}
