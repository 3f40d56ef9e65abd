import type { StoredObject } from "./types";

/** What a device reports now: nothing while it is out of reach, though its last report is known. */
export const presentStatuses = (record?: StoredObject) =>
  record?.connected === false ? undefined : record?.statusDictionary;
