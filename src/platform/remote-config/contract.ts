export interface RemoteConfigSettings {
  /** What holds for a key that the server does not set. */
  defaults: Readonly<Record<string, string>>;
  /** An earlier answer younger than this is used again. */
  minimumIntervalMs: number;
}

export interface RemoteConfig {
  /**
   * The texts that the server has set, by their keys, without the defaults. When it cannot be
   * asked, those of its last answer.
   */
  fetchRemoteValues(settings: RemoteConfigSettings): Promise<Record<string, string>>;
}
