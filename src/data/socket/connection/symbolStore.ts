import { useCallback, useSyncExternalStore } from 'react';
import { createKeyedListeners } from '@/calculations/hooks/keyedListeners';

type Listener = () => void;
type Key = string | number;

/** Live values by symbol or product id. */
export interface SymbolStore<K extends Key, Value> {
  get(key: K): Value | undefined;
  /** All values as one record: the same one until the next write, a new one after it. */
  all(): Readonly<Record<K, Value>>;
  /** Writes all entries, then calls the listeners once; an undefined value removes its entry. */
  write(entries: ReadonlyMap<K, Value | undefined>): void;
  clear(): void;
  /** Calls the listener after changes of this one entry. */
  watch(key: K, listener: Listener): () => void;
  /** Calls the listener after each write. */
  watchAll(listener: Listener): () => void;
}

export function createSymbolStore<K extends Key, Value>(): SymbolStore<K, Value> {
  const values = new Map<K, Value>();
  const watchers = createKeyedListeners<K>();
  const watchersOfAll = new Set<Listener>();
  // Copying a thousand entries for each write costs more than the write, so readers ask for it.
  let record: Readonly<Record<K, Value>> | undefined;

  const tellOf = (changed: ReadonlyMap<K, unknown>) => {
    record = undefined;
    watchers.wake(changed);
    for (const listener of watchersOfAll) listener();
  };

  return {
    get: (key) => values.get(key),
    all: () => {
      record ??= Object.fromEntries(values) as Record<K, Value>;
      return record;
    },
    write(entries) {
      entries.forEach((value, key) => {
        if (value === undefined) values.delete(key);
        else values.set(key, value);
      });
      tellOf(entries);
    },
    clear() {
      const removed = new Map(values);
      values.clear();
      tellOf(removed);
    },
    watch: watchers.watch,
    watchAll(listener) {
      watchersOfAll.add(listener);
      return () => watchersOfAll.delete(listener);
    },
  };
}

/** One entry, or what `select` takes from it. Changes of other entries do not reach the caller. */
export function useSymbolValue<K extends Key, Value, Selected = Value | undefined>(
  store: SymbolStore<K, Value>,
  key: K,
  select: (value: Value | undefined) => Selected = (value) => value as Selected,
): Selected {
  const subscribe = useCallback((listener: Listener) => store.watch(key, listener), [store, key]);
  const read = () => select(store.get(key));
  return useSyncExternalStore(subscribe, read, read);
}

export interface SymbolStoreHook<State> {
  <Selected>(select: (state: State) => Selected): Selected;
  getState(): State;
  subscribe(listener: Listener): () => void;
}

/**
 * The store as `useX((state) => …)` and `useX.getState()`, for who needs all values or an action.
 * `state` reads the values through getters, so it stays the same object.
 */
export function createSymbolStoreHook<K extends Key, Value, State>(
  store: SymbolStore<K, Value>,
  state: State,
): SymbolStoreHook<State> {
  return Object.assign(
    <Selected>(select: (state: State) => Selected) => useSelected(store, () => select(state)),
    { getState: () => state, subscribe: store.watchAll },
  );
}

function useSelected<K extends Key, Value, Selected>(
  store: SymbolStore<K, Value>,
  read: () => Selected,
) {
  return useSyncExternalStore(store.watchAll, read, read);
}
