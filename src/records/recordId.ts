import type { RecordId } from "./types";

/** Returns the record id that a number or a text designates, or `undefined` if it isn't a whole number. */
export function toRecordId(id: unknown): RecordId | undefined {
  if (typeof id === "string" && /^\d+$/.test(id)) return toRecordId(Number(id));
  return typeof id === "number" && Number.isSafeInteger(id) && id >= 0 ? id : undefined;
}

/** Resources are named by the last segment of their address. */
export const idOfUri = (uri: string) => uri.slice(uri.lastIndexOf("/") + 1);
