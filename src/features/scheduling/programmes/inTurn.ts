import type { AnyId } from "@/records/types";

const lastChanges = new Map<string, Promise<unknown>>();

/**
 * Changes of one device's programme run one after the other: side by side, each would miss the tasks of the other,
 * and two programmes would run.
 */
export function inTurn<T>(objectId: AnyId, change: () => Promise<T>): Promise<T> {
  const key = String(objectId);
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
