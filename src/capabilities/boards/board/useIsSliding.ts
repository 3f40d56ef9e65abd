import { recomposeName } from "../link/boardText";
import { useBleWizard } from "../wizard/BleWizardContext";

const SLIDING_KIT = "QVN-438102";

/** Returns whether the wizard's gate slides, which decides on its pictures and questions. */
export function useIsSliding(): boolean {
  const { foundDevice, deviceModel = "" } = useBleWizard();
  // The kit that the board advertises comes first: asked for its model, a board may only say "GATE".
  return (foundDevice?.reference ?? recomposeName(deviceModel)) === SLIDING_KIT;
}
