export interface NetworkReport {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  isWifiEnabled?: boolean;
  type: string;
  details: unknown;
}

export interface NetworkReachability {
  fetch(): Promise<NetworkReport>;
  /** Reports the present state at once, then every change. */
  subscribe(listener: (report: NetworkReport) => void): () => void;
}
