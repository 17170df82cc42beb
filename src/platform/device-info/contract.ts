export interface DeviceDescription {
  appName: string;
  appVersion: string;
  buildNumber: string;
  /** Such as "google". */
  brand: string;
  /** Such as "Pixel 8". */
  model: string;
  /** "Android" or "iOS". */
  systemName: string;
  systemVersion: string;
}

export interface DeviceInfo {
  /** The same text for as long as the app is installed, and on phones longer. */
  readUniqueId(): Promise<string>;
  /** Absent without a mobile network. */
  readCarrier(): Promise<string | undefined>;
  /** Absent where the platform does not tell. */
  describe(): DeviceDescription | undefined;
}
