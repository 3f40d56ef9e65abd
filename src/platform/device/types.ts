export interface DeviceInformation {
  uniqueId(): Promise<string>;
  /** "Android", "iOS" … */
  systemName(): string;
  systemVersion(): string;
  /** The model identifier. */
  deviceId(): string;
  deviceName(): Promise<string>;
  appVersion(): string;
  buildNumber(): string;
}
