export interface Mail {
  to: string;
  subject?: string;
  body?: string;
}

export interface Links {
  openBrowser(url: string): Promise<void>;
  openDialer(phoneNumber: string): Promise<void>;
  openMail(mail: Mail): Promise<void>;
  /** The app's page in the phone's store. */
  openStorePage(): Promise<void>;
  /** The app's page in the phone's settings. */
  openAppSettings(): Promise<void>;
  openBluetoothSettings(): Promise<void>;
  openWifiSettings(): Promise<void>;
  openLocationSettings(): Promise<void>;
}
