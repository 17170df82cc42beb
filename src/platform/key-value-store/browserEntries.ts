import type { KeyValueEntries } from './contract';

/**
 * Entries under a prefix of their own, because the hosted web application shares the browser's
 * storage. The tab's keys go when the tab is closed.
 */
export function browserEntries(prefix: string, tabKeys: readonly string[]): KeyValueEntries {
  const storageOf = (key: string) => (tabKeys.includes(key) ? sessionStorage : localStorage);
  const read = (key: string) => storageOf(key).getItem(prefix + key) ?? undefined;
  const remove = (key: string) => storageOf(key).removeItem(prefix + key);

  const keys = () =>
    [localStorage, sessionStorage]
      .flatMap((storage) => Array.from({ length: storage.length }, (_, at) => storage.key(at)))
      .filter((name) => name?.startsWith(prefix))
      .map((name) => String(name).slice(prefix.length));

  return {
    getString: read,
    getBoolean(key) {
      const text = read(key);
      return text === undefined ? undefined : text === 'true';
    },
    set: (key, value) => storageOf(key).setItem(prefix + key, String(value)),
    remove,
    clear: () => keys().forEach(remove),
    keys,
    contains: (key) => read(key) !== undefined,
  };
}
