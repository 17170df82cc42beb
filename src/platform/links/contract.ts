export interface Links {
  /** Hands an address to the system, which opens it outside the client. */
  open(address: string): Promise<void>;
  /** Opens the system's page with the settings of this app; false where there is no such page. */
  openAppSettings(): Promise<boolean>;
  /** The link to the client that started it; absent after a plain start. */
  readInitial(): Promise<string | undefined>;
  /** Reports links to the client that are opened while it runs. Returns the way to stop. */
  subscribe(onLink: (link: string) => void): () => void;
}
