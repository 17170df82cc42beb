export interface DeviceRiskSettings {
  /** Empty leaves the service off. */
  credentialId: string;
  /** The vendor's: 0 watches real users, 1 is for tries. */
  environment: number;
}

export interface DeviceRiskAnswer {
  eventId: string;
  message: string;
}

/** Tells the vendor what kind of device acts for a user. */
export interface DeviceRiskSession {
  /** Adds the vendor's module that looks at the other apps of the phone. */
  addAppInsights(): Promise<void>;
  setUserId(userId: string): void;
  setFlow(flow: string): void;
  /** Sends the device's signals under the user and the flow set before. */
  submit(): Promise<DeviceRiskAnswer>;
}

export interface DeviceRisk {
  start(settings: DeviceRiskSettings): Promise<DeviceRiskSession>;
}
