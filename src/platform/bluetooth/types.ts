export interface Peripheral {
  id: string;
  name?: string;
  rssi?: number;
  advertising?: { localName?: string };
}

export interface CharacteristicInfo {
  service: string;
  characteristic: string;
  properties: { Read?: string; Write?: string; Notify?: string };
}

interface PeripheralInfo extends Peripheral {
  services: { uuid: string }[];
  characteristics: CharacteristicInfo[];
}

export interface BluetoothEvents {
  discovered: Peripheral;
  connected: { peripheral: string };
  disconnected: { peripheral: string };
  scanStopped: undefined;
  adapterState: { state: string };
  valueChanged: { peripheral: string; service: string; characteristic: string; value: number[] };
}

export interface BluetoothCentral {
  start(options: { showAlert?: boolean }): Promise<void>;
  /** "on", "off" or another state word of the system. */
  adapterState(): Promise<string>;
  /** Asks the user to switch Bluetooth on (Android); rejects when refused. */
  enable(): Promise<void>;
  scan(seconds: number): Promise<void>;
  /** Whether a search finds nothing until the user switches the phone's location on, as on Android up to 11. */
  needsLocation(): Promise<boolean>;
  stopScan(): Promise<void>;
  /** Android keeps trying for half a minute and iOS forever, even if nobody waits any more: `disconnect` ends that. */
  connect(id: string): Promise<void>;
  /** Ends a connection, or gives up one that is still being made: its `connect` rejects then. */
  disconnect(id: string): Promise<void>;
  isConnected(id: string): Promise<boolean>;
  connectedPeripherals(): Promise<Peripheral[]>;
  retrieveServices(id: string): Promise<PeripheralInfo>;
  read(id: string, service: string, characteristic: string): Promise<number[]>;
  write(id: string, service: string, characteristic: string, value: number[], maxSize: number): Promise<void>;
  subscribe<E extends keyof BluetoothEvents>(
    event: E,
    listener: (detail: BluetoothEvents[E]) => void,
  ): () => void;
}
