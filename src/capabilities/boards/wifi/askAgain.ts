import type { BleWizard } from "../wizard/BleWizardContext";

/**
 * Asks something of the board. One that is lost meanwhile, and comes back, is asked once more. Nothing where it stays
 * silent, which the page tells.
 */
export async function askAgain<T>(
  { connectDevice, disconnectDevice }: Pick<BleWizard, "connectDevice" | "disconnectDevice">,
  ask: () => Promise<T>,
  attempts = 2,
): Promise<T | undefined> {
  if (attempts === 0) await disconnectDevice();
  if (attempts === 0 || !(await connectDevice(undefined, true))) return undefined;
  return ask().catch(() => askAgain({ connectDevice, disconnectDevice }, ask, attempts - 1));
}
