export interface AttributionSettings {
  /** Empty leaves the service off. */
  key: string;
  /** The app's number in Apple's store; no other store needs one. */
  appleAppId?: string;
  isDebug: boolean;
  /** How long the service waits for the user's answer to the system's question about tracking. */
  trackingAnswerSeconds: number;
  /** Tells where the installation came from. */
  onConversionData(data: Record<string, unknown>): void;
}

/** Tells the advertising partners which installation turned into what. */
export interface Attribution {
  start(settings: AttributionSettings): void;
  /** The service's own id of this installation; absent while the service is off. */
  readInstallationId(): Promise<string | undefined>;
  logEvent(name: string, data: Record<string, unknown>): Promise<void>;
  /** Resolves once the service has taken the id. */
  setCustomerId(id: string): Promise<void>;
}
