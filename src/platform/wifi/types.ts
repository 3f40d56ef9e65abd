export interface WifiNetwork {
  /** Missing where the phone keeps it to itself, as Android does without the permission for the location. */
  ssid?: string;
  bssid?: string;
  /** MHz. */
  frequency?: number;
}

export interface PhoneWifi {
  /** The network that the phone is on; null without Wi-Fi. */
  current(): Promise<WifiNetwork | null>;
}
