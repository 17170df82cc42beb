export interface NetworkStatus {
  isConnected: boolean;
  /** Null while the platform has not found out yet. */
  isInternetReachable: boolean | null;
  /** Such as "wifi" or "cellular"; null when the platform does not tell. */
  type: string | null;
  /** "2g" to "5g" on a cellular network. */
  cellularGeneration: string | null;
}

/** How a phone finds out whether the internet is within reach. */
export interface ReachabilityProbe {
  address: string;
  timeoutMs: number;
  /** Any other answer counts as none. */
  expectedStatus: number;
}

export interface NetworkState {
  /** Called once, before anybody reads or subscribes. */
  configure(probe: ReachabilityProbe): void;
  read(): Promise<NetworkStatus>;
  /** Reports the present status at once or soon, then each change. Returns the way to stop. */
  subscribe(onReport: (status: NetworkStatus) => void): () => void;
}
