import type { KeyValueEntries } from './contract';
import { memoryEntries } from './memoryEntries';

/**
 * What the file does not take, as on a full disk, lasts in memory until it does. Its former value goes: a
 * later start must not find a login that has ended since.
 */
export function withUnsavedEntries(file: KeyValueEntries): KeyValueEntries {
  const waiting = new Map<string, string | boolean>();
  const unsaved = memoryEntries(waiting);
  const holderOf = (key: string) => (waiting.has(key) ? unsaved : file);

  function save(key: string, value: string | boolean): boolean {
    try {
      file.set(key, value);
      waiting.delete(key);
      return true;
    } catch {
      file.remove(key);
      waiting.set(key, value);
      return false;
    }
  }

  return {
    getString: (key) => holderOf(key).getString(key),
    getBoolean: (key) => holderOf(key).getBoolean(key),
    set(key, value) {
      // Where one has found room, there may be some for the others.
      if (save(key, value)) [...waiting].every(([name, text]) => save(name, text));
    },
    remove(key) {
      waiting.delete(key);
      file.remove(key);
    },
    clear() {
      waiting.clear();
      file.clear();
    },
    keys: () => [...new Set([...file.keys(), ...waiting.keys()])],
    contains: (key) => holderOf(key).contains(key),
  };
}
