import type { StoredObject } from "./types";

/** Returns what a device reports now, or `undefined` while it is out of reach: its last report may be outdated. */
export const presentStatuses = (record?: StoredObject) =>
  record?.connected === false ? undefined : record?.statusDictionary;
