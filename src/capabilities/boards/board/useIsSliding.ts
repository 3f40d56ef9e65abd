import { findEntry } from "@/config/findEntry";
import { bluetoothPairing } from "@/config/products/pairing";
import { recomposeName } from "../link/boardText";
import { useBleWizard } from "../wizard/BleWizardContext";

const SLIDING_KIT = "QVN-438102";

/** Returns whether the wizard's gate slides, which decides on its pictures and questions. */
export function useIsSliding(): boolean {
  const { foundDevice, deviceModel = "" } = useBleWizard();
  // The model that the board itself reports comes first.
  const kit = findEntry(bluetoothPairing, recomposeName(deviceModel)) ?? foundDevice;
  return kit?.reference === SLIDING_KIT;
}
