import { createContext, useContext } from "react";
import type { ServiceResult } from "@/cloud/results";
import type { BluetoothPairing } from "@/config/products/pairing";
import type { BluetoothEvents } from "@/platform/bluetooth/types";
import type { RecordId } from "@/records/types";
import type { BoardPeripheral, CharacteristicMap, WifiNetwork } from "../link/boardTypes";
import type { Movement, WizardGate } from "../motion/WizardGate";
import type { RecordForm } from "../record/createOnServer";
import type { SettingName } from "../tables/devicesConfig";

export interface ScanOptions {
  /** Whether the search finds only boards of the `productReferences`. */
  strictType?: boolean;
  productReferences?: string[];
}

export interface ConnectingInfos {
  board_id: string;
  bluetooth_mac: string;
  wifi_mac: string;
}

/** All settings but those that move the gate: see `write`. */
export type MotionlessSetting = Exclude<SettingName, Movement>;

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
  /** Resolves to false if the board can't be reached. The user is told, unless `isQuiet` is set. */
  connectDevice(id?: string, isQuiet?: boolean): Promise<CharacteristicMap | false>;
  disconnectDevice(id?: string): Promise<void>;
  /** Keeps the link until this work is done, even if the user leaves the page. */
  keepLink<T>(work: Promise<T>): Promise<T>;
  /** Returns whether the link ended because the user left, and nobody has connected to the board since. */
  isBoardLeft(): boolean;
  /**
   * Resolves to a setting's text. Never rejects: the text is "not here" if the board has no such setting, and holds
   * "ble read error" if the board didn't answer.
   */
  read(setting: SettingName, skipConnect?: boolean): Promise<string>;
  /**
   * Resolves to `undefined` once the value is written, to true if the board has it already, and to a text that ends in
   * "is not writable" if it can't be written. Rejects if the write itself fails. A trigger makes the board act, so it
   * is written in any case. To move the gate, use `useGateOrders` instead, which stops it when the user leaves.
   */
  write(
    setting: MotionlessSetting,
    value: string | number,
    isTrigger?: boolean,
  ): Promise<true | string | undefined>;
  execute(setting: MotionlessSetting): Promise<true | string | undefined>;
  givenName: string | null;
  setGivenName(name: string | null): void;
  deviceModel: string | undefined;
  connectingInfos: ConnectingInfos | undefined;
  /** Keeps the board's identity, which can't be read any more once the board closes its Bluetooth. */
  recordServerConnectingInfos(): Promise<ConnectingInfos>;
  stopScanMe(): Promise<void>;
  setCurrentPeripheral(peripheral: BoardPeripheral): void;
  currentPeripheral: BoardPeripheral | undefined;
  /** Connects to a board that the account has already. Resolves to its model, or to false if it isn't in reach. */
  initBle(peripheral: BoardPeripheral): Promise<string | false>;
  deviceBoardModel: string;
  /** The networks that the board itself receives. Rejects when it doesn't answer. */
  getWifiNetworks(): Promise<WifiNetwork[]>;
  /**
   * Asks for the permissions that are missing, then resolves to the adapter's state: "on", "off", "unauthorized" ...
   * "refused" means that the user has just refused them: the caller then leaves its page, but not the wizard.
   */
  checkDeviceBlueTooth(): Promise<string>;
  /** Asks for missing permissions, and for Bluetooth where it is off. Resolves to whether Bluetooth can be used. */
  enabledDeviceBluetooth(): Promise<boolean>;
  /** Listens to "adapterState" if no event is named. Returns the unsubscribe function. */
  addListener<E extends keyof BluetoothEvents = "adapterState">(listener: Listener<E>, event?: E): () => void;
  refreshBoardModel(): Promise<void>;
  /** With true, ends the search and the link. If a connection under way then fails, the user isn't told. */
  setIsAborted(isAborted: boolean): void;
  /** Products of the account that the search came across. */
  devicesAlreadyHere: { id: RecordId; name: string }[];
  /** The last search found nothing, but passed over a board that belongs to another account. */
  hasForeignBoard: boolean;
  /** Creates the board's record. An error 400 comes with "object_exists" or "object_exists_elsewhere". */
  doCreateOnServer(form?: RecordForm): Promise<ServiceResult>;
  /** Makes the board forget its Wi-Fi network: the gate goes offline. */
  disconnectWifi(): Promise<void>;
  /** The record that the wizard works on. */
  resumeItemId: RecordId | null;
  setResumeItemId(id: RecordId | null): void;
  /** The gate that the board drives. */
  gate: Pick<WizardGate, keyof WizardGate>;
}

export const BleWizardContext = createContext<BleWizard | null>(null);

export function useBleWizard(): BleWizard {
  const wizard = useContext(BleWizardContext);
  if (!wizard) throw new Error("useBleWizard needs a BleWizardContextProvider above it");
  return wizard;
}
