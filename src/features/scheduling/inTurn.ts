import type { AnyId } from "@/records/types";

const lastChanges = new Map<string, Promise<unknown>>();

/**
 * Changes of one device's programme, or of one task, run one after the other: side by side, each would miss what the
 * other made, and both would run. A change that failed holds up none.
 */
export function inTurn<T>(subject: AnyId, change: () => Promise<T>): Promise<T> {
  const key = String(subject);
  const result = (lastChanges.get(key) ?? Promise.resolve()).then(change);
  const settled = result.then(
    () => undefined,
    () => undefined,
  );
  lastChanges.set(key, settled);
  settled.then(() => {
    if (lastChanges.get(key) === settled) lastChanges.delete(key);
  });
  return result;
}
