import type { CharacteristicInfo } from "@/platform/bluetooth/types";

/** A board as a search found it, or as a caller knows it from its record. */
export interface BoardPeripheral {
  /** The board's Bluetooth address; for a board found on iOS, the phone's own identifier for it. */
  id: string;
  /** The advertised name, or the board's model key: it chooses the table of settings. */
  name?: string;
  subType?: string;
}

/** A board's characteristics by their four-digit codes. */
export type CharacteristicMap = Record<string, CharacteristicInfo>;

export interface WifiNetwork {
  ssid: string;
  [field: string]: unknown;
}
