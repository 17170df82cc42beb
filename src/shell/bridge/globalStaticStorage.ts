export const KeyType = {
  /** When the user was last led from the loaded web application to the native home; milliseconds. */
  WEBVIEW_LOAD_COMPLETE: 'WEBVIEW_LOAD_COMPLETE',
} as const;
type Key = (typeof KeyType)[keyof typeof KeyType];

const values = new Map<Key, number>();

/** Lasts as long as the process. */
export function setGlobalStaticStorage(key: Key, value: number) {
  values.set(key, value);
}

export const getGlobalStaticStorage = (key: Key) => values.get(key);
