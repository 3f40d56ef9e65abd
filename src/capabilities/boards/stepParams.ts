import type { ReactNode } from "react";
import type { BluetoothPairing } from "@/config/products/pairing";
import type { RecordId } from "@/records/types";
import type { RouteTaking } from "@/shell/navigation/routes";

/** What the search for a board hands on. */
export interface FoundBoard {
  deviceDatas: BluetoothPairing;
}

export interface ScanParams {
  /** Where the products of `nextConditionModel` lead. */
  next: RouteTaking<FoundBoard>;
  /** Where every other product leads. */
  nextDefault: RouteTaking<FoundBoard>;
  nextConditionModel: string[];
  /** Whether the search finds only products of the `references`, or of the `type`. */
  strictType: boolean;
  references: string[];
  /** The only reference, in place of a list. */
  type: string;
  helpImage: ReactNode;
  goBackDestination: RouteTaking<undefined>;
}

/** What the step that names a product hands on. */
export interface NamedProduct {
  name: string;
  setName: boolean;
}

export interface NameParams {
  next: RouteTaking<NamedProduct>;
}

type Flag = boolean | 0 | 1;

export interface WifiSetupProps {
  /** Switches the board's Bluetooth off once the board is online. */
  removeBluetoothOnConnect?: boolean;
  /** The step can't be skipped. */
  mandatory?: Flag;
  /** How many screens the back arrow leaves. */
  popBack?: number;
  /** Further help for a board that doesn't answer. */
  help?: ReactNode;
}

/** What the Wi-Fi step hands on. */
export interface OnlineBoard {
  id?: RecordId;
  itemId?: RecordId;
}

export interface WifiSetupParams extends Omit<WifiSetupProps, "help"> {
  /** The board is installed already and changes its network. */
  updateWifi: Flag;
  isWizard: Flag;
  /** An installed gate whose board the cloud has never heard from. */
  unconnectedBleDevice: Flag;
  id: RecordId;
  itemId: RecordId;
  next: RouteTaking<OnlineBoard> | false;
  closeBlueTooth: Flag;
  bluetoothMac: string;
  deviceRef: string;
  /** The number of a product whose network may be typed by hand. */
  type: string;
}
