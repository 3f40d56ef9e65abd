import { watchSignOut } from "@/cloud/session/signOuts";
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

/** When what couldn't be ended is taken up again, in ms: a lost connection may have returned. */
const PAUSES = [2_000, 10_000, 60_000, 600_000];

/** Ends later, in its turn, what a refusal has left half done. `end` answers whether nothing is left to do. */
export function endLater(subject: AnyId, end: () => Promise<boolean>, pauses = PAUSES) {
  const [pause, ...others] = pauses;
  if (pause === undefined) return;
  const hasSignedOut = watchSignOut();
  const endNow = async () => {
    const isLeft = !hasSignedOut() && !(await end());
    if (isLeft && !hasSignedOut()) endLater(subject, end, others);
  };
  setTimeout(() => inTurn(subject, endNow), pause);
}
