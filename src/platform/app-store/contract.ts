export interface AppStore {
  /** Under which id the store knows this app; empty where there is no store. */
  readonly appId: string;
  /** The version that runs, such as "1.0.0". */
  readonly installedVersion: string | undefined;
  /** The version that users can get. Fails where the store does not tell. */
  readLatestVersion(): Promise<string>;
}
