export interface NetworkStatus {
  isConnected: boolean;
  /** Null while the platform has not found out yet. */
  isInternetReachable: boolean | null;
  /** Such as "wifi" or "cellular"; null when the platform does not tell. */
  type: string | null;
  /** "2g" to "5g" on a cellular network. */
  cellularGeneration: string | null;
}

export interface NetworkState {
  read(): Promise<NetworkStatus>;
  /** Reports the present status at once or soon, then each change. Returns the way to stop. */
  subscribe(onReport: (status: NetworkStatus) => void): () => void;
}
