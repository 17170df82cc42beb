import type { KeyValueEntries, KeyValueStore } from './contract';

interface ObservedStore {
  store: KeyValueStore;
  /** Tells the subscribers of a key, or of all keys, of a change made elsewhere. */
  notify(key?: string): void;
}

export function withChangeNotices(entries: KeyValueEntries): ObservedStore {
  const listeners = new Map<string, Set<() => void>>();

  const notify = (changedKey?: string) => {
    const changed = changedKey === undefined ? [...listeners.keys()] : [changedKey];
    for (const key of changed) {
      for (const listener of [...(listeners.get(key) ?? [])]) listener();
    }
  };

  const store: KeyValueStore = {
    ...entries,
    set(key, value) {
      entries.set(key, value);
      notify(key);
    },
    remove(key) {
      entries.remove(key);
      notify(key);
    },
    clear() {
      entries.clear();
      notify();
    },
    subscribe(key, onChange) {
      // A function of its own for each subscription: the same callback may subscribe twice.
      const listener = () => onChange();
      const ofKey = listeners.get(key) ?? new Set();
      listeners.set(key, ofKey.add(listener));
      return () => ofKey.delete(listener);
    },
  };

  return { store, notify };
}
