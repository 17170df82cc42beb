/** Texts and booleans under text keys, read and written at once. */
export interface KeyValueEntries {
  getString(key: string): string | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: string | boolean): void;
  remove(key: string): void;
  clear(): void;
  keys(): string[];
  contains(key: string): boolean;
}

export interface KeyValueStore extends KeyValueEntries {
  /** In a run without the phone's keystore: the next one finds the entries from before. */
  isPassing?: boolean;
  /** Calls back after every write or removal of the key, whoever makes it. Returns the way to stop. */
  subscribe(key: string, onChange: () => void): () => void;
}

export interface KeyValueStoreOptions {
  /** Keys of login tokens: in a browser they last as long as the tab. Phones encrypt every entry. */
  tokenKeys: readonly string[];
  /** The one of them that tells whose login it is. */
  userKey: string;
}

export type OpenKeyValueStore = (options: KeyValueStoreOptions) => KeyValueStore;
