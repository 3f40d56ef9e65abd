import type { QrContact, QrHistoryEntry } from "../bellData";

interface UnnamedCaller {
  /** The caller's. */
  id: string;
  timestamp: string | number;
}

/** Who rang and has no name yet, each once, by the latest visit. `history` begins with the newest. */
export function unnamedCallers(
  history: readonly QrHistoryEntry[],
  contacts: readonly QrContact[],
): UnnamedCaller[] {
  const known = new Set(contacts.map(({ id }) => id));
  return history.flatMap(({ i: id, t: timestamp }) => {
    if (known.has(id)) return [];
    known.add(id);
    return [{ id, timestamp }];
  });
}
