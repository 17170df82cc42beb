/*
 * Keeps a map in React state and replaces it on each change, since React redraws only for a new
 * reference.
 */
import { useMemo, useState } from 'react';

/** `[map, { set, remove, clear }]`. A change makes a new map. */
export function useMap<Key, Value>(initial?: Iterable<readonly [Key, Value]>) {
  const [map, setMap] = useState<ReadonlyMap<Key, Value>>(() => new Map(initial));
  const actions = useMemo(
    () => ({
      // Copying `current` lets two calls before the next render both count.
      set: (key: Key, value: Value) => setMap((current) => new Map(current).set(key, value)),
      remove: (key: Key) =>
        setMap((current) => new Map([...current].filter(([other]) => other !== key))),
      clear: () => setMap(new Map()),
    }),
    [],
  );
  return [map, actions] as const;
}
