type Listener = () => void;

const call = (listener: Listener) => listener();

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
    /**
     * Calls the listeners of these keys. Runs for each price of the live feed: in the phones' engine
     * `for…of` over a set or a map costs several times as much as its `forEach`.
     */
    wake(keys: ReadonlySet<Key> | ReadonlyMap<Key, unknown>) {
      keys.forEach((_: unknown, key: Key) => {
        byKey.get(key)?.forEach(call);
      });
    },
    wakeAll() {
      this.wake(new Set(byKey.keys()));
    },
  };
}
