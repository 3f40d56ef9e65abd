import type { QrContact, QrHistoryEntry } from "../bellData";

interface UnnamedCaller {
  id: string;
  timestamp: string | number;
}

/** Returns each caller without a name once, with the time of the latest visit. `history` begins with the newest. */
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
