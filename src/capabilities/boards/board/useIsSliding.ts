import { findEntry } from "@/config/findEntry";
import { bluetoothPairing } from "@/config/products/pairing";
import { recomposeName } from "../link/boardText";
import { useBleWizard } from "../wizard/BleWizardContext";

const SLIDING_KIT = "QVN-438102";

/** Whether the wizard's gate slides, as its pictures and questions show it. */
export function useIsSliding(): boolean {
  const { foundDevice, deviceModel = "" } = useBleWizard();
  // What the board says of itself counts, where it says it.
  const kit = findEntry(bluetoothPairing, recomposeName(deviceModel)) ?? foundDevice;
  return kit?.reference === SLIDING_KIT;
}
