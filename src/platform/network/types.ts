export interface NetworkReport {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  isWifiEnabled?: boolean;
  type: string;
  details: { isConnectionExpensive?: boolean; ipAddress?: string | null } | null;
}

export interface NetworkReachability {
  fetch(): Promise<NetworkReport>;
  /** Reports the present state as soon as it is known, then every change. */
  subscribe(listener: (report: NetworkReport) => void): () => void;
}
