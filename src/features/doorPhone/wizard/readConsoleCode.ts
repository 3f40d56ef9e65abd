/** The door phones that the app can add, by their product reference. */
const vdpProducts: Readonly<Record<string, { brand: string; name: string }>> = {
  "617725": { brand: "Pelmark", name: "Clearlink Video Doorphone" },
  "617725XXXX": { brand: "Pelmark", name: "Clearlink Video Doorphone" },
};

export interface ConsoleCode {
  deviceUid: string;
  deviceSn: string;
}

/** Reads "IDENTIFIER-REFERENCE", as the console shows it; nothing for any other code. */
export function readConsoleCode(text: string): ConsoleCode | undefined {
  const [deviceUid = "", reference = ""] = text.split("-");
  const deviceSn = reference.trim();
  return deviceUid && Object.hasOwn(vdpProducts, deviceSn) ? { deviceUid, deviceSn } : undefined;
}
