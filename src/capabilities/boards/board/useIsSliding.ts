import { useBleWizard } from "../wizard/BleWizardContext";

const SLIDING_KIT = "QVN-438102";

/** Whether the wizard's gate slides, as its pictures and questions show it. */
export function useIsSliding(): boolean {
  const { foundDevice, deviceModel } = useBleWizard();
  return foundDevice?.reference === SLIDING_KIT || deviceModel === SLIDING_KIT;
}
