import { appStore } from "@/cloud/injectedStore";
import type { AnyId } from "@/records/types";
import { getObjectById } from "@/store/selectors";

/** What the door tells about the call that is open. */
export type DoorSignal =
  | { type: "answer"; sdp: string }
  | { type: "candidates"; candidates: { candidate?: string; sdpMid?: string; sdpMLineIndex?: number }[] }
  | { type: "hangup" };

function read(text: unknown): DoorSignal | undefined {
  if (typeof text !== "string") return undefined;
  try {
    const value = JSON.parse(text);
    if (Array.isArray(value)) return { type: "candidates", candidates: value };
    return value?.type === "answer" || value?.type === "hangup" ? value : undefined;
  } catch {
    return undefined;
  }
}

const KINDS = ["ice", "answer"] as const;

/**
 * Hears every message of a door as it comes. A component that is drawn would miss some: drawings skip what is
 * replaced within a moment. What the door said before belongs to an earlier call.
 */
export function subscribeToDoor(itemId: AnyId, listener: (signal: DoorSignal) => void): () => void {
  const statuses = () => getObjectById(appStore().getState(), itemId)?.statusDictionary;
  let last = statuses();
  return appStore().subscribe(() => {
    const [before, now] = [last, statuses()];
    last = now;
    if (before === now || !before) return;
    for (const kind of KINDS) {
      const signal = now?.[kind] === before[kind] ? undefined : read(now?.[kind]);
      if (signal) listener(signal);
    }
  });
}
