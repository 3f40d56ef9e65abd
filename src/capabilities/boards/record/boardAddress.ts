import type { StatusDictionary } from "@/records/types";

/** The Bluetooth address of a record's board, in capitals, wherever the record keeps it. */
export function boardAddressOf(statuses: StatusDictionary = {}): string | undefined {
  const { bluetooth_mac, board_ble_mac, __user_android_peripheralId } = statuses;
  const address = bluetooth_mac || board_ble_mac || __user_android_peripheralId;
  return address ? String(address).toUpperCase() : undefined;
}
