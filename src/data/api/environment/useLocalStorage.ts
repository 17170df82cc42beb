import { useCallback, useEffect, useMemo, useRef, useSyncExternalStore } from 'react';
import {
  CURRENT_STORAGE_VERSION,
  clearStorage,
  keyValueStore,
  removeItemFromStorage,
  setItemToStorage,
} from '@/config/storage/keyValueStorage';

interface Envelope<T> {
  value?: T;
  version?: number;
}

type NewValue<T> = T | ((previous: T | undefined) => T);

/**
 * One entry of the fast store, redrawn whenever anybody writes or removes it. An entry of an older
 * version reads as `overrideValue`, when there is one; reading never rewrites it.
 */
export function useLocalStorage<T>(key: string, defaultValue: T, overrideValue?: T) {
  const text = useSyncExternalStore(
    useCallback((onChange) => keyValueStore.subscribe(key, onChange), [key]),
    () => keyValueStore.getString(key),
  );
  const envelope = useMemo(() => readEnvelope<T>(text), [text]);
  const value = shownValue(envelope, defaultValue, overrideValue);

  const setValue = useCallback(
    (newValue: NewValue<T>) => {
      if (typeof newValue !== 'function') return setItemToStorage(key, newValue);
      const stored = readEnvelope<T>(keyValueStore.getString(key));
      const previous = stored ? stored.value : defaultValue;
      setItemToStorage(key, (newValue as (previous: T | undefined) => T)(previous));
    },
    [key, defaultValue],
  );
  const remove = useCallback(() => removeItemFromStorage(key), [key]);

  // A caller that changes its mind about the default or the override means the entry as well.
  const previousInputs = useRef({ defaultValue, overrideValue });
  useEffect(() => {
    const previous = previousInputs.current;
    previousInputs.current = { defaultValue, overrideValue };
    if (overrideValue !== undefined && overrideValue !== previous.overrideValue) {
      setItemToStorage(key, overrideValue);
    } else if (value === previous.defaultValue && defaultValue !== previous.defaultValue) {
      setItemToStorage(key, defaultValue);
    }
  }, [key, value, defaultValue, overrideValue]);

  return [value, setValue, remove] as const;
}

export const clearAllLocalStorage = clearStorage;

function shownValue<T>(envelope: Envelope<T> | undefined, defaultValue: T, overrideValue?: T) {
  if (!envelope) return defaultValue;
  const isOutdated = Number(envelope.version) < CURRENT_STORAGE_VERSION;
  return isOutdated && overrideValue !== undefined ? overrideValue : envelope.value;
}

/** Absent when nothing, or nothing readable, is stored. */
function readEnvelope<T>(text: string | undefined): Envelope<T> | undefined {
  if (!text) return undefined;
  try {
    const stored: unknown = JSON.parse(text);
    return typeof stored === 'object' && stored !== null ? stored : undefined;
  } catch {
    return undefined;
  }
}
