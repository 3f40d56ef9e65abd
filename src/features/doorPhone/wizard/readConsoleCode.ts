/** The door phones that the app can add, by their product reference. */
const vdpProducts: Readonly<Record<string, { brand: string; name: string }>> = {
  "617725": { brand: "Pelmark", name: "Clearlink Video Doorphone" },
  "617725XXXX": { brand: "Pelmark", name: "Clearlink Video Doorphone" },
};

/** All consoles that were made for trials show this identifier: the app gives each its own. */
const GENERIC = "generic";

export interface ConsoleCode {
  deviceUid: string;
  deviceSn: string;
}

/** Reads "IDENTIFIER-REFERENCE", as the console shows it. Returns `undefined` for any other code. */
export function readConsoleCode(text: string): ConsoleCode | undefined {
  const [deviceUid = "", reference = ""] = text.split("-");
  const deviceSn = reference.trim();
  if (!deviceUid || !Object.hasOwn(vdpProducts, deviceSn)) return undefined;
  return { deviceUid: deviceUid === GENERIC ? `VDP_TEST_${Date.now()}` : deviceUid, deviceSn };
}
