export interface NetworkStatus {
  isConnected: boolean;
  /** Null while it is not known. */
  isInternetReachable: boolean | null;
}

export interface Network {
  /** Reports the current status soon after subscribing and then every change. Returns the unsubscriber. */
  subscribe(listener: (status: NetworkStatus) => void): () => void;
}
