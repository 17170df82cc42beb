export interface Links {
  /** Hands an address to the system, which opens it outside the client. */
  open(address: string): Promise<void>;
  /** Opens the system's page with the settings of this app; false where there is no such page. */
  openAppSettings(): Promise<boolean>;
}
