/** Texts under text keys, read and written with a wait. */
export interface AsyncStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  keys(): Promise<readonly string[]>;
  getMany(keys: readonly string[]): Promise<[key: string, value: string | null][]>;
  setMany(entries: readonly [key: string, value: string][]): Promise<void>;
}

export interface AsyncStoreOptions {
  /** Keys whose entries phones encrypt; in a browser they last as long as the tab. */
  secretKeys: readonly string[];
}

export type OpenAsyncStore = (options: AsyncStoreOptions) => AsyncStore;
