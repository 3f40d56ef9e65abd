import type { BleWizard } from "../wizard/BleWizardContext";

/**
 * Asks the board something, and once more if that fails. Resolves to `undefined` if the board stays silent, which the
 * page tells the user.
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
