import type { Announcement } from "./types";

/** Devices announce themselves in JSON. Whatever else arrives at the port is none of the range's. */
export function readAnnouncement(address: string, datagram: string): Announcement | undefined {
  try {
    const { type, subtype, firmware } = JSON.parse(datagram);
    if (typeof type !== "string") return undefined;
    return { address, type, subtype: Number(subtype), firmware: String(firmware) };
  } catch {
    return undefined;
  }
}
