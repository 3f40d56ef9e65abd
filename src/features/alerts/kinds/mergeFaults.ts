import { callActivity } from "@/platform/callActivity";
import type { NotificationPA } from "../payload";

/** How long a possible cause's message is held back, in ms, in case a fault of the automatic closing follows. */
const WINDOW = 2000;
/** This fault may also arrive before its cause. */
const EARLY_FAULT = 63;
const EARLY_FAULT_WAIT = 1000;

/** Faults of the automatic closing, each with its possible causes. A fault and its cause make one message. */
const causes: Record<number, readonly number[]> = { 61: [11, 28], 63: [11] };
const isCause = (fault: number) => Object.values(causes).some((known) => known.includes(fault));

interface WaitingCause {
  gate: number;
  fault: number;
  followedBy?: number;
}

const waiting: WaitingCause[] = [];

/** Joins a fault to its newest cause at the same gate that no other fault has joined. Returns whether there is one. */
function joinCause(gate: number, fault: number): boolean {
  const cause = waiting.findLast(
    (other) => other.gate === gate && !other.followedBy && causes[fault]?.includes(other.fault),
  );
  if (cause) cause.followedBy = fault;
  return cause !== undefined;
}

/**
 * Resolves to the id under which a fault of a gate that closes by itself is shown: its own, a compound one ("61+11"),
 * or `undefined` if another message tells of it already. `remember` enters the fault in the history.
 */
export async function mergeFaults(
  { objectId, errorId }: NotificationPA,
  remember: () => void,
): Promise<string | undefined> {
  const gate = Number(objectId);
  const fault = Number(errorId);
  if (isCause(fault)) {
    remember();
    const cause: WaitingCause = { gate, fault };
    waiting.push(cause);
    await callActivity.wait(WINDOW);
    waiting.splice(waiting.indexOf(cause), 1);
    return cause.followedBy ? `${cause.followedBy}+${fault}` : errorId;
  }
  let isJoined = joinCause(gate, fault);
  if (fault === EARLY_FAULT) {
    await callActivity.wait(EARLY_FAULT_WAIT);
    isJoined ||= joinCause(gate, fault);
  }
  remember();
  return isJoined ? undefined : errorId;
}
