import type { Announcement } from "./types";

/** Devices of the range announce themselves in JSON. Whatever else arrives at the port comes from other products. */
export function readAnnouncement(address: string, datagram: string): Announcement | undefined {
  try {
    const { type, subtype, firmware } = JSON.parse(datagram);
    if (typeof type !== "string") return undefined;
    return { address, type, subtype: Number(subtype), firmware: String(firmware) };
  } catch {
    return undefined;
  }
}
