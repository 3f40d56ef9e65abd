import { createContext, useContext } from "react";
import type { ServiceResult } from "@/cloud/results";
import type { BluetoothPairing } from "@/config/products/pairing";
import type { BluetoothEvents } from "@/platform/bluetooth/types";
import type { RecordId } from "@/records/types";
import type { BoardPeripheral, CharacteristicMap, WifiNetwork } from "../link/boardTypes";
import type { WizardGate } from "../motion/WizardGate";
import type { RecordForm } from "../record/createOnServer";
import type { SettingName } from "../tables/devicesConfig";

export interface ScanOptions {
  /** Only boards of these models count. */
  strictType?: boolean;
  productReferences?: string[];
}

export interface ConnectingInfos {
  board_id: string;
  bluetooth_mac: string;
  wifi_mac: string;
}

type Listener<E extends keyof BluetoothEvents> = (detail: BluetoothEvents[E]) => void;

/**
 * What the screens of one wizard, or of one board's settings, share: the search, the link to the board, its settings
 * by name, and what the wizard has learnt so far.
 */
export interface BleWizard {
  startScan(options?: ScanOptions): Promise<void>;
  isConnected: boolean;
  /** The product of the board that the search found. */
  foundDevice: BluetoothPairing | null;
  /** Null before and during a search; false when it found nothing. */
  scanResult: boolean | null;
  /** False when the board can't be reached; the user is told, unless it is silent. */
  connectDevice(id?: string, isQuiet?: boolean): Promise<CharacteristicMap | false>;
  disconnectDevice(id?: string): Promise<void>;
  /** Keeps the link until this work is done, even if the user leaves the page. */
  keepLink<T>(work: Promise<T>): Promise<T>;
  /** True when the link ended because the user went elsewhere, and nobody has sought the board since. */
  isBoardLeft(): boolean;
  /**
   * A setting's text. Never rejects: gives "not here" where the board has no such setting, and a text that holds
   * "ble read error" where it didn't answer.
   */
  read(setting: SettingName, skipConnect?: boolean): Promise<string>;
  /**
   * Gives true where the board has the value already, and a text that ends in "is not writable" where nothing can be
   * written. Rejects when the write itself fails. A trigger makes the board act: it is written whatever the board has.
   */
  write(
    setting: SettingName,
    value: string | number,
    isTrigger?: boolean,
  ): Promise<true | string | undefined>;
  execute(setting: SettingName): Promise<true | string | undefined>;
  givenName: string | null;
  setGivenName(name: string | null): void;
  deviceModel: string | undefined;
  connectingInfos: ConnectingInfos | undefined;
  /** Keeps the board's identity, which can't be read any more once the board closes its Bluetooth. */
  recordServerConnectingInfos(): Promise<ConnectingInfos>;
  stopScanMe(): Promise<void>;
  setCurrentPeripheral(peripheral: BoardPeripheral): void;
  currentPeripheral: BoardPeripheral | undefined;
  /** Connects to a board that the account has already; gives its model, or false when it isn't in reach. */
  initBle(peripheral: BoardPeripheral): Promise<string | false>;
  deviceBoardModel: string;
  /** The networks that the board itself receives. Rejects when it doesn't answer. */
  getWifiNetworks(): Promise<WifiNetwork[]>;
  /**
   * Asks for the permissions that are missing, then gives the adapter's state: "on", "off", "unauthorized" ... It is
   * "refused" where the user has just refused them and the page that needs them is the one to leave.
   */
  checkDeviceBlueTooth(): Promise<string>;
  /** Asks for the permissions that are missing; true when the app may use Bluetooth and it is on, or has just been. */
  enabledDeviceBluetooth(): Promise<boolean>;
  /** The event is "adapterState" when none is named. Gives a function that ends the subscription. */
  addListener<E extends keyof BluetoothEvents = "adapterState">(listener: Listener<E>, event?: E): () => void;
  refreshBoardModel(): Promise<void>;
  /** Ends the search, and keeps a connection under way from telling that it failed. */
  setIsAborted(isAborted: boolean): void;
  /** Products of the account that the search came across. */
  devicesAlreadyHere: { id: RecordId; name: string }[];
  /** A search that found nothing has passed over a board that belongs to another account. */
  isOneElsewhere: boolean;
  /** Creates the board's record. 400 comes with "object_exists" or "object_exists_elsewhere". */
  doCreateOnServer(form?: RecordForm): Promise<ServiceResult>;
  disconnectWifi(): Promise<void>;
  /** The record that the wizard works on. */
  resumeItemId: RecordId | null;
  setResumeItemId(id: RecordId | null): void;
  /** What the board moves. */
  gate: Pick<WizardGate, keyof WizardGate>;
}

export const BleWizardContext = createContext<BleWizard | null>(null);

export function useBleWizard(): BleWizard {
  const wizard = useContext(BleWizardContext);
  if (!wizard) throw new Error("useBleWizard needs a BleWizardContextProvider above it");
  return wizard;
}
