export type AnalyticsProperties = Record<string, unknown>;

export interface ProductAnalytics {
  /** Properties that go with every event from now on, until the next reset. */
  registerSuperProperties(properties: AnalyticsProperties): void;
  track(eventName: string, properties: AnalyticsProperties): void;
  identify(userId: string): Promise<void>;
  /** Forgets the user and the registered properties. */
  reset(): void;
  /** Sends what is waiting. */
  flush(): void;
}

/** Creates and starts the client, with its automatic events off. An empty token leaves it off. */
export type StartProductAnalytics = (token: string) => ProductAnalytics;
