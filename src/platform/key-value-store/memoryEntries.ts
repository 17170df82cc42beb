/*
 * Wraps a Map in the entries contract. A caller that passes its own Map shares it, so changes on
 * either side show on the other at once.
 */
import type { KeyValueEntries } from './contract';

/** Entries that last as long as the process. */
export function memoryEntries(entries = new Map<string, string | boolean>()): KeyValueEntries {
  return {
    getString(key) {
      // A boolean stored under the key reads as undefined here, although contains answers true.
      const value = entries.get(key);
      return typeof value === 'string' ? value : undefined;
    },
    getBoolean(key) {
      const value = entries.get(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    set: (key, value) => void entries.set(key, value),
    remove: (key) => void entries.delete(key),
    clear: () => entries.clear(),
    keys: () => [...entries.keys()],
    contains: (key) => entries.has(key),
  };
}
