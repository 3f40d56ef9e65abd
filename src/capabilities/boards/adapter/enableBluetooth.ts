import type { BluetoothCentral } from "@/platform/bluetooth/types";
import { phoneOS } from "@/platform/phoneOS";

/** True when Bluetooth is on, or the user switches it on when asked, which only Android lets an app do. */
export async function enableBluetooth(central: BluetoothCentral): Promise<boolean> {
  if ((await central.adapterState()) === "on") return true;
  if (phoneOS() !== "android") return false;
  return central.enable().then(
    () => true,
    () => false,
  );
}
