export interface AppControl {
  /** Leaves the client, as the device's back button does on the first screen. */
  exit(): void;
  /** Starts the client afresh, with nothing kept in memory. */
  restart(): void;
}
