import type { BluetoothCentral } from "@/platform/bluetooth/types";
import { phoneOS } from "@/platform/phoneOS";

/** Resolves to whether Bluetooth is on. Only Android lets an app ask the user to switch it on. */
export async function enableBluetooth(central: BluetoothCentral): Promise<boolean> {
  if ((await central.adapterState()) === "on") return true;
  if (phoneOS() !== "android") return false;
  return central.enable().then(
    () => true,
    () => false,
  );
}
